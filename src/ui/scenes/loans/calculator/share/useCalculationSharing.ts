import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useSendMortgageLoanCalculations } from '~/api/queries/loans/useSendMortgageLoanCalculations';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { useTKErrorHandler } from '../useTKErrorHandler';

/** Sends the text of a calculation to the customer's adviser, once. */
export const useCalculationSharing = () => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { mutateAsync: send } = useSendMortgageLoanCalculations();
  const handleError = useTKErrorHandler();
  const [isSent, setIsSent] = useState(false);
  const { isSaving, save } = useSaving<string>({
    // Sent twice, it does the adviser no harm; and the customer can't look whether it has arrived.
    kind: 'setting',
    send: async (calculationText) => {
      await send({ agreements, calculationText });
      return undefined;
    },
    onSaved: () => setIsSent(true),
    onFailed: ({ error }) => handleError(error),
  });
  const state = isSaving ? SwipeApproveState.PENDING : SwipeApproveState.SWIPE_IDLE;
  return { swipeApproveState: isSent ? SwipeApproveState.SUCCESS : state, share: save };
};
