import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';

/** Between a card and each side of the screen. */
export const MODULE_MARGIN_HORIZONTAL = 30;
/** Between two cards: each keeps one half. */
export const MODULE_MARGIN_VERTICAL = 20;
export const MODULE_BORDER_RADIUS = 10;
export const MODULE_PADDING_VERTICAL = 20;
export const MODULE_PADDING_HORIZONTAL = 20;
/** How far the dashboard's list reaches above the top of the screen. */
export const SCROLL_VISIBLE_BOUNDS_OFFSET = 30;

export const getDashboardModuleLayout = (windowHeight: number, tabBarSafeHeight: number) => {
  const containerHeight = windowHeight - tabBarSafeHeight;
  const marginUnit = 0.042 * containerHeight;
  const containerQuadrant = containerHeight / 4 - marginUnit;
  return {
    containerHeight,
    containerQuadrant,
    /** All modules are parts of this, and the list comes to rest at its multiples. */
    cardSizeUni: 4 * containerQuadrant,
    containerPaddingTop: 2 * marginUnit * 0.7,
  };
};
export type DashboardModuleLayout = ReturnType<typeof getDashboardModuleLayout>;

export const useDashboardModuleLayout = () => {
  const { height } = useSafeAreaFrame();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  return getDashboardModuleLayout(height, tabBarSafeHeight);
};

type SharedLayoutInput = { containerHeight: number; topInset: number; screenWidth: number };

const getSharedModuleLayout = (
  moduleHeight: number,
  { containerHeight, topInset, screenWidth }: SharedLayoutInput,
) => {
  const centerStartScaleX = (screenWidth - 2 * MODULE_MARGIN_HORIZONTAL) / screenWidth;
  return {
    centerStartScaleX,
    /** Of a content that fills its card once it is scaled by `centerStartScaleX`. */
    semiHeight: (moduleHeight - MODULE_MARGIN_VERTICAL) / centerStartScaleX,
    /** Of the same content in the grown card. */
    fullheight: containerHeight - topInset + MODULE_BORDER_RADIUS,
  };
};

/** For contents that are laid out as wide as the screen and scaled down into their card. */
export const useSharedModuleLayoutProps = (moduleHeight: number, containerHeight: number) =>
  getSharedModuleLayout(moduleHeight, {
    containerHeight,
    topInset: useSafeAreaInsets().top,
    screenWidth: displayWidth,
  });

/** Some modules draw less where there is no room. */
export const isSmallModuleHeight = (height: number) => height < 130;
