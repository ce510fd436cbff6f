import type {
  CalculatedPaymentPlan,
  CoreLoanPaymentPlan,
  LoanAccountDetails,
} from '~/api/types/loans';
import type { CalculationOption } from './calculation/CalculationOption';

/** What the scenes of a loan account are opened with. */

export type AccountLoanPaymentPlanPayload = { readonly accountCombinedKey: string };

export type AccountLoanDetailsPayload = AccountLoanPaymentPlanPayload & {
  readonly accountName: string;
};

export type CalculateLoanPlanPayload = AccountLoanPaymentPlanPayload & {
  /** The customer comes back from a result to calculate something else. */
  readonly reset?: boolean;
};

export type CalculateLoanPlanOptionPayload = {
  readonly calculationOption: CalculationOption;
  readonly accountLoanDetails: LoanAccountDetails;
};

export type CalculateLoanPlanResultPayload = {
  readonly calculatedPaymentPlanResponse: CalculatedPaymentPlan;
  readonly coreLoanPaymentPlanResponse: CoreLoanPaymentPlan;
  readonly accountLoanDetails: LoanAccountDetails;
};
