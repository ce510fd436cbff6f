/*
 * Draws a tab as two copies of the same icon and title, one in the active colour and one in the
 * plain colour, and fades between them by the distance of the pages from this tab. The colour thus
 * follows a swipe without a render, while a press only passes the index on to `onPress`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ACTIVE_OPACITY, ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export type ScrollableTabItem = { readonly title: string; readonly icon?: IconN80Name };

const TabContent = ({
  item: { title, icon },
  color,
}: {
  item: ScrollableTabItem;
  color: string;
}) => (
  <View style={styles.content}>
    {icon ? <Icon80 name={icon} color={color} style={styles.icon} /> : null}
    <TextPlain
      text={title}
      uppercase
      numberOfLines={1}
      fontWeight="black"
      fontSize={13}
      color={color}
      style={styles.title}
    />
  </View>
);

type Props = {
  item: ScrollableTabItem;
  index: number;
  /** The pages' horizontal offset. */
  scrollValue: SharedValue<number>;
  pageWidth: number;
  /**
   * When false, presses are dropped, give no visual response, and the tab is drawn faded.
   */
  enabled: boolean;
  onPress: (index: number) => void;
};

/** One tab of `ScrollableTabs`. */
export const ScTab = ({ item, index, scrollValue, pageWidth, enabled, onPress }: Props) => {
  // The colour has changed before a page has quite gone.
  const activeCopy = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - Math.abs(scrollValue.get() / pageWidth - index) / 0.8),
  }));
  // The exact complement of the other copy, so the two opacities add up to 1. For index 1 and
  // pages 375 wide, an offset of 525 is 0.4 pages away and gives 0.5 to both; from 0.8 pages on,
  // only the plain copy is seen.
  const plainCopy = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.abs(scrollValue.get() / pageWidth - index) / 0.8),
  }));
  // Both copies are positioned absolutely and lend the box no height, hence the fixed 80 with an
  // icon and 50 without. The active copy is hidden from screen readers, which would otherwise meet
  // the title twice.
  return (
    <TouchableOpacity
      activeOpacity={enabled ? ACTIVE_OPACITY_SUBTLE : 1}
      onPress={() => enabled && onPress(index)}
      style={styles.tab}
    >
      <View style={[styles.box, { height: item.icon ? 80 : 50 }, !enabled && styles.disabled]}>
        <Animated.View aria-hidden style={[StyleSheet.absoluteFill, activeCopy]}>
          <TabContent item={item} color={colorScheme.actionColors.action.bg.color} />
        </Animated.View>
        <Animated.View style={[StyleSheet.absoluteFill, plainCopy]}>
          <TabContent item={item} color={colorScheme.foregroundColors.dark.color} />
        </Animated.View>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tab: { flex: 1 },
  box: { paddingHorizontal: 20, paddingVertical: 6 },
  disabled: { opacity: ACTIVE_OPACITY },
  content: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  icon: { marginBottom: 6 },
  title: { letterSpacing: 1 },
});
