import type { AmountWithCurrency, DecimalDescription } from '~/api/types/money';
import type { DlrLoan, LoanSurveillance } from '~/api/types/mortgageLoans';
import { LoanProvider } from '../LoanProvider';

type ZodarivorevLoanData = {
  readonly loanProvider: typeof LoanProvider.ZODARIVOREV;
  readonly id: string;
  /** Of all loans on the same property, this one included. */
  readonly allMortgageLoanIdList: readonly string[];
  readonly loanSurveillance?: LoanSurveillance;
};

/** What identifies a loan to the scene of its details. */
export type LoanData =
  | ZodarivorevLoanData
  | {
      readonly loanProvider: typeof LoanProvider.DLR;
      readonly id: string;
      /** The lender tells everything in its list. */
      readonly dlrLoan: DlrLoan;
    }
  | { readonly loanProvider: typeof LoanProvider.SBAB; readonly id: number }
  | { readonly loanProvider: typeof LoanProvider.BRF; readonly id: string };

/** A loan of any lender, as the list shows it. */
export type LoanListItem = {
  readonly loanType?: string;
  readonly interestRate?: DecimalDescription;
  readonly address?: string;
  readonly principalAmountLabel: string;
  readonly principalAmount?: AmountWithCurrency;
  readonly outstandingAmountLabel: string;
  readonly outstandingAmount?: AmountWithCurrency;
  readonly loanSurveillance?: LoanSurveillance;
  readonly loanData: LoanData;
};

/** Loans on one property. */
export type LoanGroup = {
  readonly address?: string;
  readonly loans: readonly LoanListItem[];
};

export const isPrepareLoansListDataPropsZodarIvorev = (
  loan: LoanListItem,
): loan is LoanListItem & { readonly loanData: ZodarivorevLoanData } =>
  loan.loanData.loanProvider === LoanProvider.ZODARIVOREV;
