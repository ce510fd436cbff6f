import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import {
  ACCOUNT_VIEW_HEADER_HEIGHT_EXTENDED,
  ACCOUNT_VIEW_LIST_SCROLL_EMPTY_LIST_HEIGHT,
  ACCOUNT_VIEW_LIST_SCROLL_PADDING_TOP,
} from './accountViewMeasures';

export const useAccountTransactionLayout = (
  hasFuturePaymentItems: boolean,
  showFuturePayments: boolean,
) => {
  const { top } = useSafeAreaInsets();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const headerHeight = top + NAVIGATION_HEIGHT;
  return {
    headerHeight,
    headerHeightExtended: headerHeight + ACCOUNT_VIEW_HEADER_HEIGHT_EXTENDED,
    sectionListPaddingTop: ACCOUNT_VIEW_HEADER_HEIGHT_EXTENDED,
    scenePaddingBottom: tabBarSafeHeight,
    // Says that there are no future payments.
    listScrollHeaderTopHeight:
      showFuturePayments && !hasFuturePaymentItems
        ? ACCOUNT_VIEW_LIST_SCROLL_EMPTY_LIST_HEIGHT
        : ACCOUNT_VIEW_LIST_SCROLL_PADDING_TOP,
  };
};

/** The list moves the header. */
export const useAccountTransactionScrollAnimation = () => {
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  return { animatedScrollPositionY: scrollValue, onScrollEvent: onScrollAnimated };
};
