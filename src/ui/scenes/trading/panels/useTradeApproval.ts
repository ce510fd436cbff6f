import { useState } from 'react';
import type { CustodyAccountKeyPayload } from '~/api/types/custody';
import type { Signable } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDispatchErrorAndIgnoreNavigation } from '~/core/errors/useDispatchErrorAndIgnoreNavigation';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { isUnconfirmed } from '~/ui/scenes/signing/shared/signAndConfirm';
import { useExplainUnconfirmed } from '~/ui/scenes/signing/shared/useExplainUnconfirmed';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { ReceiptDescription } from '../receipt/SecurityTradeReceipt';
import { useOpenCustodyOrders } from '../shared/orders/useOpenCustodyOrders';
import { useSignOrder } from '../shared/orders/useSignOrder';

type Options<Order> = {
  /** Answers what the customer has to sign, if anything. */
  send: (order: Order) => Promise<Signable | undefined>;
  receipt: ReceiptDescription;
  onSuccess?: () => void;
};

/** Sends an order once, has it signed, and shows its receipt. */
export const useTradeApproval = <Order extends CustodyAccountKeyPayload>({
  send,
  receipt,
  onSuccess,
}: Options<Order>) => {
  const sign = useSignOrder();
  const explainUnconfirmed = useExplainUnconfirmed();
  const openOrders = useOpenCustodyOrders();
  const { labels } = useLabelProvider<'tabOrders'>(SceneType.CUSTODY);
  const { dispatchErrorAndIgnoreNavigation } = useDispatchErrorAndIgnoreNavigation();
  const [swipeApproveState, setSwipeApproveState] = useState<SwipeApproveState>(
    SwipeApproveState.UNDETERMINED,
  );
  const [receiptDescription, setReceiptDescription] = useState<ReceiptDescription>();
  const [displaySwipeApprove, setDisplaySwipeApprove] = useState(false);

  const { save } = useSaving<Order, unknown>({
    send,
    sign,
    onSaved: () => {
      setReceiptDescription(receipt);
      setSwipeApproveState(SwipeApproveState.SUCCESS);
      onSuccess?.();
    },
    onFailed: (error, { custodyAccountCombinedKey }) => {
      if (isUnconfirmed(error)) {
        // The form stays covered, so that nobody sends the same order again.
        explainUnconfirmed(error, () => openOrders(custodyAccountCombinedKey), labels.tabOrders);
        return;
      }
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
