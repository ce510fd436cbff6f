import { useSelector } from 'react-redux';
import { useCalculateMortgageLoan } from '~/api/queries/loans/useCalculateMortgageLoan';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  type CalculateMortgageLoanRequest,
  LoanCalculationCategory,
  type LoanRealProperties,
  type MortgageLoan,
} from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import type { LoanCalculationFormValues } from './calculatorPayloads';
import { useTKErrorHandler } from './useTKErrorHandler';

const ACTIVITY_ID = 'TKCalculation';

export type CalculationSubmission = LoanCalculationFormValues & {
  readonly selectedLoans: readonly string[];
  readonly proceeds?: number;
  readonly propertyValue?: number;
};

const toAmount = (amount: number | undefined) =>
  amount ? { amount, currencyCode: CurrencyCode.DKK } : undefined;

export const createCalculationRequest = (
  agreements: readonly string[],
  mortgageLoanList: readonly MortgageLoan[],
  { selectedLoans, proceeds, propertyValue }: CalculationSubmission,
): CalculateMortgageLoanRequest => ({
  agreements,
  loans: mortgageLoanList.map(({ loanId }) => ({
    loanId,
    prepay: selectedLoans.includes(loanId),
  })),
  proceeds: toAmount(proceeds),
  propertyValue: toAmount(propertyValue),
});

/** Has the lender calculate new loans, and opens what it proposes. Failures are shown. */
export const useCalculateLoanSubmitHandler = (
  loanRealProperties: LoanRealProperties,
  mortgageLoanList: readonly MortgageLoan[],
) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { labels } = useLabelProvider<'sceneTitle' | 'sceneTitleSupplementaryLoan'>(
    SceneType.TK_LOAN_CALCULATION_RESULT,
  );
  const { mutateAsync: calculate } = useCalculateMortgageLoan();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { navigateOverlayRequest } = useAppNavigation();
  const isOpen = useIsSceneOpen();
  const handleError = useTKErrorHandler();
  const dispatchError = useDispatchError();

  return async (submission: CalculationSubmission) => {
    const { loanCalculationCategory } = submission;
    try {
      void startGlobalActivity(ACTIVITY_ID);
      const calculateMortgageLoanResponse = await calculate(
        createCalculationRequest(agreements, mortgageLoanList, submission),
      );
      if (!isOpen()) {
        return;
      }
      if (calculateMortgageLoanResponse.newLoans.length === 0) {
        dispatchError(new Error('No loans were proposed'), NO_ACTION_ERROR_CONFIG);
        return;
      }
      navigateOverlayRequest(
        SceneProcedures.tkLoanCalculationResultScene(
          { calculateMortgageLoanResponse, loanCalculationCategory, loanRealProperties },
          loanCalculationCategory === LoanCalculationCategory.SUPPLEMENTARY
            ? labels.sceneTitleSupplementaryLoan
            : labels.sceneTitle,
        ),
      );
    } catch (error) {
      if (isOpen()) {
        await handleError(error);
      }
    } finally {
      void stopGlobalActivity(ACTIVITY_ID);
    }
  };
};
