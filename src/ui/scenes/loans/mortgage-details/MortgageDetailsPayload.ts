import type { LoanSurveillance } from '~/api/types/mortgageLoans';
import type { LoanData } from '../mortgage-list/LoanListItem';

export type MortgageDetailsPayload = {
  readonly loanData: LoanData;
  readonly address?: string;
  /** Shows whether another loan would pay. */
  readonly loanSurveillance?: LoanSurveillance;
};
