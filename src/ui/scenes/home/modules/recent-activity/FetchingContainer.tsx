/*
 * Draws three plain tiles as a placeholder while the shortcuts load. Width, gap and inset come
 * from the same measures as the real tiles, so both rows line up.
 */
import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MODULE_BORDER_RADIUS } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { getTileMeasures, ROW_INSET, TILE_GAP } from './tileMeasures';

/** Empty tiles, where the shortcuts will stand. */
export const FetchingContainer = ({ moduleHeight }: { moduleHeight: number }) => {
  const { tileWidth: width } = getTileMeasures(moduleHeight);
  const backgroundColor = colorScheme.commonColors.dashboard.bg.variation1;
  return (
    <View style={styles.row}>
      {['first', 'second', 'third'].map((tile) => (
        <View key={tile} style={[styles.slot, { width }]}>
          <View style={[styles.tile, { backgroundColor }]} />
        </View>
      ))}
    </View>
  );
};

/**
 * Three tiles take at least 3 / 2.5 = 1.2 times the measured width, so the row clips what runs
 * past its edge.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', marginHorizontal: ROW_INSET, overflow: 'hidden' },
  slot: { paddingHorizontal: TILE_GAP },
  tile: {
    flex: 1,
    borderRadius: MODULE_BORDER_RADIUS,
  },
});
