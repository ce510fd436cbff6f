import { useState } from 'react';
import type { CustodyAccountKeyPayload } from '~/api/types/custody';
import type { Signable } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { type SavingOptions, useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { useOpenCustodyOrders } from '../internal/orders/useOpenCustodyOrders';
import type { ReceiptDescription } from '../receipt/SecurityTradeReceipt';
import { orderSigningOptions } from '../shared/orders/orderSigningOptions';

type Options<Order> = Pick<SavingOptions<Order>, 'errorConfig'> & {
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
  errorConfig,
}: Options<Order>) => {
  const openOrders = useOpenCustodyOrders();
  const { labels } = useLabelProvider<'tabOrders'>(SceneType.CUSTODY);
  const [swipeApproveState, setSwipeApproveState] = useState<SwipeApproveState>(
    SwipeApproveState.UNDETERMINED,
  );
  const [receiptDescription, setReceiptDescription] = useState<ReceiptDescription>();
  const [displaySwipeApprove, setDisplaySwipeApprove] = useState(false);

  const showApproval = (isShown: boolean) => {
    setDisplaySwipeApprove(isShown);
    setSwipeApproveState(isShown ? SwipeApproveState.SWIPE_IDLE : SwipeApproveState.UNDETERMINED);
  };

  const { save } = useSaving<Order>({
    send,
    signingOptions: orderSigningOptions,
    onSaved: () => {
      setReceiptDescription(receipt);
      setSwipeApproveState(SwipeApproveState.SUCCESS);
      onSuccess?.();
    },
    errorConfig,
    staysUnsigned: true,
    onFailed: ({ explain }) => {
      setSwipeApproveState(SwipeApproveState.SWIPE_IDLE);
      explain();
    },
    getPlaceToLook: ({ custodyAccountCombinedKey }) => ({
      title: labels.tabOrders,
      open: () => openOrders(custodyAccountCombinedKey),
    }),
  });

  return {
    swipeApproveState,
    receiptDescription,
    displaySwipeApprove,
    onChangeSwipeApproveDisplay: showApproval,
    submitOrder: (order: Order) => {
      setSwipeApproveState(SwipeApproveState.PENDING);
      return save(order);
    },
  };
};

export type TradeApproval = Omit<ReturnType<typeof useTradeApproval>, 'submitOrder'>;
