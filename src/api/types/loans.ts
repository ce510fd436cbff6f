import type { BankAccountNumber } from './accounts';
import type { DateString, DateTimeString } from './dates';
import type { LoanFrequency, LoanType } from './enums';
import type { AmountWithCurrency } from './money';

export interface LoanAccountDetails {
  readonly accountCombinedKey: string;
  readonly bankAccountNumber?: BankAccountNumber;
  readonly paymentBankAccountNumber?: BankAccountNumber;
  readonly nextRepayment?: {
    readonly dueDate?: DateTimeString;
    readonly amountToPay?: AmountWithCurrency;
  };
  readonly loanInformation: {
    readonly loanType?: LoanType;
    readonly remainingDebt?: AmountWithCurrency;
    readonly amountToPay?: AmountWithCurrency;
    readonly frequency?: LoanFrequency;
    readonly expirationDate?: DateTimeString;
  };
}

interface PlanAmounts {
  readonly remainingDebt: AmountWithCurrency;
  readonly interestAmount: AmountWithCurrency;
  readonly depreciationAmount: AmountWithCurrency;
  readonly settlementAmount: AmountWithCurrency;
}

export interface CoreLoanPaymentPlanRow extends PlanAmounts {
  readonly paymentDate: DateTimeString;
  /** Marks the summary row of that year. */
  readonly paymentYear?: number;
  readonly feeAmount: AmountWithCurrency;
}

export interface CoreLoanPaymentPlan {
  readonly repaymentPlan: readonly CoreLoanPaymentPlanRow[];
  readonly settlementAmount: AmountWithCurrency;
  readonly expireDate: DateTimeString;
  readonly _TotalInterestAmount: AmountWithCurrency;
}

/** As the bank writes it: it may leave out an empty list. */
export type CoreLoanPaymentPlanAnswer = Omit<CoreLoanPaymentPlan, 'repaymentPlan'> & {
  readonly repaymentPlan?: CoreLoanPaymentPlan['repaymentPlan'];
};

/** Asks with exactly one of the two new values. */
export interface CalculatePaymentPlanPayload {
  readonly accountCombinedKey: string;
  readonly newSettlementAmount?: number;
  readonly newExpirationDate?: DateString;
}

export interface CalculatedPaymentPlanRow extends PlanAmounts {
  /** Marks the summary row of that year. */
  readonly sumYear?: number;
}

export interface CalculatedPaymentPlan {
  readonly settlementAmount: AmountWithCurrency;
  readonly totalInterestAmount?: AmountWithCurrency;
  readonly expireDate: DateTimeString;
  readonly installment?: readonly CalculatedPaymentPlanRow[];
}
