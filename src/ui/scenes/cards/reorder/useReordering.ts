import { useState } from 'react';
import { useReorderCard } from '~/api/queries/cards/paymentCardMutations';
import type { PaymentCardKeyPayload } from '~/api/types/cards';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

/** Has a new card sent for a worn one, once the customer has signed that. */
export const useReordering = (cardCombinedKey: string) => {
  const { mutateAsync: reorderCard } = useReorderCard();
  const [isReordered, setIsReordered] = useState(false);
  const { isSaving, save } = useSaving<PaymentCardKeyPayload>({
    send: reorderCard,
    staysUnsigned: true,
    onSaved: () => setIsReordered(true),
  });

  const getState = (): SwipeApproveState => {
    if (isReordered) {
      return SwipeApproveState.SUCCESS;
    }
    return isSaving ? SwipeApproveState.PENDING : SwipeApproveState.BUTTON_IDLE;
  };
  return { swipeApproveState: getState(), reorder: () => save({ cardCombinedKey }) };
};
