import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { displayWidth } from '~/ui/components/layout/displaySize';

export const WAVE_SLOT_HEIGHT = 40;
export const TAB_BAR_PADDING_HORIZONTAL = 10;
/** The button for payments lies over the end of a screen, which leaves it so much room. */
export const QUICK_ACCESS_SPACE = 80;

const getTabBarMeasures = (bottomInset: number) => {
  const tabBarRowHeight = bottomInset > 0 ? 44 : 60;
  const tabBarSafeHeight = tabBarRowHeight + bottomInset;
  const waveOffset = 0.4 * bottomInset + 10;
  return {
    tabBarRowHeight,
    tabBarIconOffset: bottomInset > 0 ? 0.2 * bottomInset : -4,
    tabBarSafeHeight,
    waveOffset,
    tabBarOuterContainerHeight: tabBarSafeHeight + WAVE_SLOT_HEIGHT + waveOffset,
  };
};
export type TabBarMeasures = ReturnType<typeof getTabBarMeasures>;

/** The tab bar's measures. Scenes end above it. */
export const useDashboardTabBarProps = () => getTabBarMeasures(useSafeAreaInsets().bottom);

export const calculateTabWidth = (numberOfTabs: number) =>
  (displayWidth - 2 * TAB_BAR_PADDING_HORIZONTAL) / numberOfTabs - 4;
