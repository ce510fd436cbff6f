/*
 * Draws one payment shortcut as a pressable tile. The kind of shortcut decides the texts, the icon
 * and the press action, while the module height decides the width, the icon size and the layout. A
 * small tile has both texts beside the icon, a large one stacks title, icon and name.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MODULE_BORDER_RADIUS } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { getTileMeasures, TILE_GAP } from './tileMeasures';
import { useQuickLinkTile } from './useQuickLinkTile';
import type { QuickLinkType } from './useRecentActivities';

const IconCircle = ({ name, size }: { name: IconN80Name; size: number }) => {
  const { bg, fg } = colorScheme.commonColors.dashboard;
  // Half the size as radius turns the square into a circle: a size of 44 gives a radius of 22.
  const place = { width: size, height: size, borderRadius: size / 2 };
  const colors = { borderColor: bg.variation1, backgroundColor: bg.color };
  return (
    <View style={[styles.circle, place, colors]}>
      <Icon80 name={name} color={fg.color} />
    </View>
  );
};

/**
 * Renders nothing for a missing or empty text, so the tile lays out what remains without a blank
 * line.
 */
const TileText = ({ text, isBold }: { text?: string; isBold?: boolean }) =>
  text ? (
    <TextPlain
      text={text}
      fontSize={13}
      fontWeight={isBold ? 'bold' : 'normal'}
      color={colorScheme.commonColors.dashboard.fg.color}
      numberOfLines={1}
      accessibilityRole={undefined}
    />
  ) : null;

type Props = { quickLink: QuickLinkType; moduleHeight: number };

/** One shortcut. */
export const ModuleRecentActivityItem = ({ quickLink, moduleHeight }: Props) => {
  const { titleLabel, nameLabel, iconName, onPress } = useQuickLinkTile(quickLink);
  // At a module height of 160 the icon is 0.35 × 160 = 56 across in the small layout and 0.275 ×
  // 160 = 44 in the large one.
  const { isSmall, tileWidth, iconSize } = getTileMeasures(moduleHeight);
  const backgroundColor = colorScheme.commonColors.dashboard.bg.variation2;
  // The single press hook is called inside the markup, but outside the choice of layout. It has to
  // stay there, since a hook that ran in one branch only would break the order of hooks when the
  // height changes.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      onPress={useSinglePress(onPress)}
      style={[styles.slot, { width: tileWidth }]}
    >
      {isSmall ? (
        <View style={[styles.tile, styles.smallTile, { backgroundColor }]}>
          <IconCircle name={iconName} size={iconSize} />
          <View style={styles.texts}>
            <TileText text={titleLabel} />
            <TileText text={nameLabel} isBold />
          </View>
        </View>
      ) : (
        <View style={[styles.tile, styles.largeTile, { backgroundColor }]}>
          <TileText text={titleLabel} />
          <IconCircle name={iconName} size={iconSize} />
          <TileText text={nameLabel} isBold />
        </View>
      )}
    </TouchableOpacity>
  );
};

/**
 * The slot's padding lies within the tile width, so two neighbours stand 2 × 5 = 10 apart and the
 * coloured tile fills the rest.
 */
const styles = StyleSheet.create({
  slot: { paddingHorizontal: TILE_GAP },
  tile: {
    flex: 1,
    alignItems: 'center',
    borderRadius: MODULE_BORDER_RADIUS,
  },
  largeTile: { justifyContent: 'space-evenly', paddingHorizontal: 5 },
  smallTile: { flexDirection: 'row', paddingLeft: '8%', paddingRight: 5 },
  texts: { flex: 1, marginLeft: 10 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    ...createDropShadow({
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 1 },
      shadowRadius: 5,
      shadowOpacity: 0.12,
    }),
  },
});
