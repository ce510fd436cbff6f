/*
 * Stacks the form, the receipt and the swipe control in one frame and gives all three the same
 * state. It keeps none of its own: an approval calls `onApprove`, and the caller has to move
 * `swipeApproveState` on, which covers the form and drives the other two.
 */
import type { ReactNode } from 'react';
import { DownToEdge } from '~/ui/components/scene/DownToEdge';
import { SwipeApproveContentContainer } from './SwipeApproveContentContainer';
import { SwipeApproveReceiptContainer } from './SwipeApproveReceiptContainer';
import type { SwipeApproveState } from './SwipeApproveState';
import { TradeSwipeApprove } from './TradeSwipeApprove';

type Props = {
  swipeApproveState: SwipeApproveState;
  /** The background of the surrounding scene. */
  backgroundColor: string;
  /** What the swipe does. */
  label: string;
  show?: boolean;
  disabled?: boolean;
  /**
   * Called by the swipe and by the button alike, just as `label` names both.
   */
  onApprove: () => unknown;
  /**
   * Handed over in every state; the receipt's container gets the state along with it.
   */
  receipt: ReactNode;
  /**
   * Called when the button of the success is pressed.
   */
  onReceiptClosed: () => unknown;
  /** What is approved. */
  children: ReactNode;
};

/** A form or text, the swipe that approves it, and the receipt that takes their place. */
export const SwipeApproveFrame = ({
  swipeApproveState,
  backgroundColor,
  label,
  show = true,
  disabled,
  onApprove,
  receipt,
  onReceiptClosed,
  children,
}: Props) => (
  <DownToEdge>
    <SwipeApproveContentContainer
      swipeApproveState={swipeApproveState}
      backgroundColor={backgroundColor}
    >
      {children}
    </SwipeApproveContentContainer>
    <SwipeApproveReceiptContainer swipeApproveState={swipeApproveState}>
      {receipt}
    </SwipeApproveReceiptContainer>
    <TradeSwipeApprove
      show={show}
      swipeApproveState={swipeApproveState}
      disabled={disabled}
      label={label}
      buttonLabel={label}
      onSwipeApprove={onApprove}
      onButtonPress={onApprove}
      onSwipeSuccessButtonPress={onReceiptClosed}
    />
  </DownToEdge>
);
