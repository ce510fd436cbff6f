import { useSelector } from 'react-redux';
import { useRecalculateMortgageLoan } from '~/api/queries/loans/useRecalculateMortgageLoan';
import type { LoanProduct } from '~/api/types/mortgageLoans';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import type { CalculationUpdatePayload } from '../calculatorPayloads';
import { useTKErrorHandler } from '../useTKErrorHandler';
import { createRecalculationRequest, type RecalculationForm } from './recalculationForm';

const ACTIVITY_ID = 'TKRecalculation';

/** Has the lender calculate a proposed loan anew, and hands the answer to whoever showed it. */
export const useRecalculation = (
  { loan, onComplete }: CalculationUpdatePayload,
  products: readonly LoanProduct[],
) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { mutateAsync: recalculate } = useRecalculateMortgageLoan();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const isOpen = useIsSceneOpen();
  const answer = useSceneAnswer();
  const handleError = useTKErrorHandler();

  return async (form: RecalculationForm) => {
    const request = createRecalculationRequest(agreements, loan, products, form);
    try {
      void startGlobalActivity(ACTIVITY_ID);
      const recalculatedLoan = await recalculate(request);
      answer(() => onComplete(recalculatedLoan));
    } catch (error) {
      if (isOpen()) {
        await handleError(error);
      }
    } finally {
      void stopGlobalActivity(ACTIVITY_ID);
    }
  };
};
