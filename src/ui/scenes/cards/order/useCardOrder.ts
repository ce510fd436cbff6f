import { useState } from 'react';
import { useApi } from '~/api/provider/useApi';
import { useOrderCard } from '~/api/queries/cards/paymentCardMutations';
import { assertExists } from '~/base/assertExists';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { OrderCardForm } from './OrderCardForm';

/** The customer is known not to pay. */
class PaymentRemarkError extends Error {}

/** Orders the card, unless the bank's check of the customer speaks against it. */
export const useCardOrder = () => {
  const api = useApi();
  const { labels, generalLabels } = useLabelProvider<'paymentRemarkDisclaimerText'>();
  const { mutateAsync: orderCard } = useOrderCard();
  const [swipeApproveState, setSwipeApproveState] = useState<SwipeApproveState>(
    SwipeApproveState.BUTTON_IDLE,
  );

  const { save } = useSaving<OrderCardForm>({
    check: async ({ paymentRemarkRequired }) => {
      if (paymentRemarkRequired && (await api.paymentRemark())) {
        throw new PaymentRemarkError();
      }
    },
    send: async ({ account, card, cardTypeId }) => {
      await orderCard({
        accountCombinedKey: assertExists(account).accountCombinedKey,
        cardTypeId: assertExists(cardTypeId),
        documentBundleName: assertExists(card).documentBundleName,
      });
      return undefined;
    },
    onSaved: () => setSwipeApproveState(SwipeApproveState.SUCCESS),
    onFailed: async ({ error, explain }) => {
      if (error instanceof PaymentRemarkError) {
        await Dialog.showModal({
          message: labels.paymentRemarkDisclaimerText,
          buttons: [{ id: ModalButtonId.ACCEPT, title: generalLabels.okLabel, type: 'action' }],
        });
      } else {
        explain();
      }
      setSwipeApproveState(SwipeApproveState.BUTTON_IDLE);
    },
  });

  return {
    swipeApproveState,
    submit: (form: OrderCardForm) => {
      setSwipeApproveState(SwipeApproveState.PENDING);
      return save(form);
    },
  };
};
