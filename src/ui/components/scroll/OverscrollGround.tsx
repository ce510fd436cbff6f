import { StyleSheet, View } from 'react-native';
import { isIos } from '~/base/config/deviceInfo';
import { displayHeight } from '~/ui/components/layout/displaySize';

/**
 * Goes on below the end of a page, which iPhones let be pulled up: one colour, or one for each column.
 * Browsers would take it for more of the page.
 */
export const OverscrollGround = ({ colors }: { colors: readonly string[] }) =>
  isIos() ? (
    <View style={styles.ground}>
      {colors.map((backgroundColor, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is its position
        <View key={index} style={[styles.column, { backgroundColor }]} />
      ))}
    </View>
  ) : null;

const styles = StyleSheet.create({
  ground: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: displayHeight,
    flexDirection: 'row',
  },
  column: { flex: 1 },
});
