import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useRequestRating } from '~/ui/scenes/settings/shared/useRequestRating';
import { HeaderCloser } from './HeaderCloser';
import { HeaderLeft } from './HeaderLeft';
import { PaymentHeaderTitle } from './PaymentHeaderTitle';

const RATING_DELAY = 1000;

/** The form that is shown fills the header, and leaves through it. */
export const usePaymentHeader = (state: SwipeApproveState) => {
  const navigation = useNavigation();
  const { navigateGoBack } = useAppNavigation();
  const requestRating = useRequestRating();
  const isCovered = state === SwipeApproveState.SUCCESS || state === SwipeApproveState.PENDING;
  const { mutedColors, commonColors } = colorScheme;
  useFocusAwareStatusBar((isCovered ? mutedColors.mute1 : commonColors.payment).fg.theme);

  const onExitPaymentHandler = () => {
    if (state === SwipeApproveState.SUCCESS) {
      void requestRating(RATING_DELAY);
    }
    navigateGoBack();
  };

  // The header keeps what it is given: it must leave as the form would at the time of the press.
  const exit = useRef(onExitPaymentHandler);
  useLayoutEffect(() => {
    exit.current = onExitPaymentHandler;
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderCloser onPress={() => exit.current()} />,
      headerTitle: () => (state === SwipeApproveState.SWIPE_IDLE ? <PaymentHeaderTitle /> : null),
      headerLeft: () => <HeaderLeft />,
    });
  }, [navigation, state]);

  return { onExitPaymentHandler };
};
