import { useState } from 'react';
import { useApi } from '~/api/provider/useApi';
import type { TradeOrderPayload } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDispatchErrorAndIgnoreNavigation } from '~/core/errors/useDispatchError';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';
import type { ReceiptDescription } from '../receipt/SecurityTradeReceipt';

const SNOOZE_TIME = 600;

/** Sends an order once, has it signed, and shows its receipt. */
export const useTradeSubmission = (securityName: string) => {
  const api = useApi();
  const sign = useSignable();
  const { dispatchErrorAndIgnoreNavigation } = useDispatchErrorAndIgnoreNavigation();
  const { labels } = useLabelProvider<'tradeCompleteMessage'>(SceneType.SECURITY_TRADE);
  const [swipeApproveState, setSwipeApproveState] = useState<SwipeApproveState>(
    SwipeApproveState.SWIPE_IDLE,
  );
  const [receiptDescription, setReceiptDescription] = useState<ReceiptDescription>();
  const [displaySwipeApprove, setDisplaySwipeApprove] = useState(false);

  const { save } = useSaving<TradeOrderPayload>({
    send: (order) => api.createTradeOrder(order),
    sign: (signable) => sign(signable, { snoozeTime: SNOOZE_TIME }),
    onSaved: () => {
      setReceiptDescription({ title: securityName, message: labels.tradeCompleteMessage });
      setSwipeApproveState(SwipeApproveState.SUCCESS);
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
    submitOrder: (order: TradeOrderPayload) => {
      setSwipeApproveState(SwipeApproveState.PENDING);
      return save(order);
    },
  };
};
