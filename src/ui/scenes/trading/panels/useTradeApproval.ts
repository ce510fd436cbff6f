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
  const [receiptDescription, setReceiptDescription] = useState<ReceiptDescription>();
  const [displaySwipeApprove, setDisplaySwipeApprove] = useState(false);

  const { isSaving, save } = useSaving<Order>({
    send,
    signingOptions: orderSigningOptions,
    onSaved: () => {
      setReceiptDescription(receipt);
      onSuccess?.();
    },
    errorConfig,
    staysUnsigned: true,
    getPlaceToLook: ({ custodyAccountCombinedKey }) => ({
      title: labels.tabOrders,
      open: () => openOrders(custodyAccountCombinedKey),
    }),
  });

  const getState = (): SwipeApproveState => {
    if (isSaving) {
      return SwipeApproveState.PENDING;
    }
    if (receiptDescription) {
      return SwipeApproveState.SUCCESS;
    }
    return displaySwipeApprove ? SwipeApproveState.SWIPE_IDLE : SwipeApproveState.UNDETERMINED;
  };
  return {
    swipeApproveState: getState(),
    receiptDescription,
    displaySwipeApprove,
    onChangeSwipeApproveDisplay: (isShown: boolean) => setDisplaySwipeApprove(isShown),
    submitOrder: save,
  };
};

export type TradeApproval = Omit<ReturnType<typeof useTradeApproval>, 'submitOrder'>;
