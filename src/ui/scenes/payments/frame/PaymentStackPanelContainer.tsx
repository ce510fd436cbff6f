import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { useRoomForApproval } from '~/ui/components/swipe-approve/approvalBar';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { SlidingLayer } from './SlidingLayer';

const submittedStates: readonly SwipeApproveState[] = [
  SwipeApproveState.PENDING,
  SwipeApproveState.SUCCESS,
  SwipeApproveState.FAILURE,
];

export const isSubmitted = (state: SwipeApproveState) => submittedStates.includes(state);

type Props = {
  translateY: SharedValue<number>;
  swipeApproveState: SwipeApproveState;
  /** The panels are still below the screen. */
  isWaiting: boolean;
  isApprovalShown: boolean;
  children?: ReactNode;
};

/** Holds the panels over the amount. Once they are submitted, nobody changes them. */
export const PaymentStackPanelContainer = ({
  translateY,
  swipeApproveState,
  isWaiting,
  isApprovalShown,
  children,
}: Props) => (
  <SlidingLayer
    {...useHiddenLayer(isWaiting || isSubmitted(swipeApproveState), 'box-none')}
    translateY={translateY}
    style={{ bottom: useRoomForApproval(isApprovalShown) }}
  >
    {children}
  </SlidingLayer>
);
