/*
 * Feeds TKLoanCalculationResultView with a mock remortgage calculation, prepared once at module
 * load from the first mock mortgage loan and proceeds of 100,000 DKK.
 */
import { LoanCalculationCategory } from '~/api/types/mortgageLoans';
import { calculateMortgageLoan } from '~/mocks/customer/mortgageCalculation';
import { listMortgageLoans } from '~/mocks/customer/mortgages';
import { TKLoanCalculationResultView } from '~/ui/scenes/loans/calculator/result/TKLoanCalculationResultView';

/**
 * With an empty list loan is undefined; the calculation then gets no loans and the address falls
 * back to an empty object.
 */
const [loan] = listMortgageLoans();
const response = calculateMortgageLoan({
  agreements: [],
  loans: loan ? [{ loanId: loan.loanId, prepay: true }] : [],
  proceeds: { amount: 100_000, currencyCode: 'DKK' },
});
const properties = {
  realPropertyAddress: loan?.realPropertyAddress ?? {},
  realPropertyValue: loan?.realPropertyValue,
};

export const UICatalogTKLoanCalculation = () => (
  <TKLoanCalculationResultView
    calculateMortgageLoanResponse={response}
    loanCalculationCategory={LoanCalculationCategory.REMORTGAGE_CASH}
    loanRealProperties={properties}
  />
);
