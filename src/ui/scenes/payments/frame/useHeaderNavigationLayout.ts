import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';

/** What the header and the tabs, which lie outside the form, know of it. */
export type PaymentRouteParams = {
  readonly screenReady?: boolean;
  readonly showCloser?: boolean;
  readonly coverPanelActive?: boolean;
  readonly mainPanelActive?: boolean;
};

export const useHeaderNavigationLayout = (
  coverPanelActive: boolean,
  swipeApproveState: SwipeApproveState,
  currentIndex: number,
) => {
  const navigation = useNavigation();
  const showCloser = swipeApproveState !== SwipeApproveState.PENDING;
  const mainPanelActive = currentIndex === 0;

  useLayoutEffect(() => {
    const params: PaymentRouteParams = { coverPanelActive, showCloser, mainPanelActive };
    navigation.setParams(params as never);
  }, [navigation, coverPanelActive, showCloser, mainPanelActive]);
};
