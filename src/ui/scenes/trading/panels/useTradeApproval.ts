import { useState } from 'react';
import type { Signable } from '~/api/types/signing';
import { useDispatchErrorAndIgnoreNavigation } from '~/core/errors/useDispatchError';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';
import type { ReceiptDescription } from '../receipt/SecurityTradeReceipt';

const SNOOZE_TIME = 600;

type Options<Order> = {
  /** Answers what the customer has to sign, if anything. */
  send: (order: Order) => Promise<Signable | undefined>;
  receipt: ReceiptDescription;
  onSuccess?: () => void;
};

/** Sends an order once, has it signed, and shows its receipt. */
export const useTradeApproval = <Order>({ send, receipt, onSuccess }: Options<Order>) => {
  const sign = useSignable();
  const { dispatchErrorAndIgnoreNavigation } = useDispatchErrorAndIgnoreNavigation();
  const [swipeApproveState, setSwipeApproveState] = useState<SwipeApproveState>(
    SwipeApproveState.UNDETERMINED,
  );
  const [receiptDescription, setReceiptDescription] = useState<ReceiptDescription>();
  const [displaySwipeApprove, setDisplaySwipeApprove] = useState(false);

  const { save } = useSaving<Order, unknown>({
    send,
    sign: (signable) => sign(signable, { snoozeTime: SNOOZE_TIME }),
    onSaved: () => {
      setReceiptDescription(receipt);
      setSwipeApproveState(SwipeApproveState.SUCCESS);
      onSuccess?.();
    },
    onFailed: (error) => {
      dispatchErrorAndIgnoreNavigation(error);
      setSwipeApproveState(SwipeApproveState.SWIPE_IDLE);
    },
  });

  return {
    swipeApproveState,
    receiptDescription,
    displaySwipeApprove,
    onChangeSwipeApproveDisplay: (isShown: boolean) => {
      setDisplaySwipeApprove(isShown);
      setSwipeApproveState(isShown ? SwipeApproveState.SWIPE_IDLE : SwipeApproveState.UNDETERMINED);
    },
    submitOrder: (order: Order) => {
      setSwipeApproveState(SwipeApproveState.PENDING);
      return save(order);
    },
  };
};

export type TradeApproval = Omit<ReturnType<typeof useTradeApproval>, 'submitOrder'>;
