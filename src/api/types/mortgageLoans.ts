import type { DateString, DateTimeString } from './dates';
import type { AmountWithCurrency, DecimalDescription } from './money';

export interface ListLoansPayload {
  readonly agreements: readonly string[];
}

export interface RealPropertyAddress {
  readonly streetName?: string;
  readonly streetCode?: string;
  readonly houseNumber?: string;
  readonly postalDistrict?: string;
  readonly postalCode?: string;
  readonly countryCode?: string;
}

export const CategoryEvaluation = {
  VERY_INTERESTING: 'VERY_INTERESTING',
  INTERESTING: 'INTERESTING',
  CONSIDER: 'CONSIDER',
  LESS_INTERESTING: 'LESS_INTERESTING',
  NOT_INTERESTING: 'NOT_INTERESTING',
} as const;
export type CategoryEvaluation = (typeof CategoryEvaluation)[keyof typeof CategoryEvaluation];

/** The lender's view on whether another loan would pay. */
export interface LoanSurveillance {
  readonly categoryEvaluation: CategoryEvaluation;
  /** Missing when the lender has none to propose. */
  readonly newLoan?: {
    readonly productDisplayName?: string;
    readonly keyFiguredRemainingPeriodToMaturity?: string;
  };
}

export interface MortgageLoan {
  readonly loanId: string;
  readonly productName?: string;
  readonly interestRate: DecimalDescription;
  readonly outstandingAmount: AmountWithCurrency;
  readonly principalAmount: AmountWithCurrency;
  readonly realPropertyAddress?: RealPropertyAddress;
  readonly realPropertyValue?: AmountWithCurrency;
  readonly loanSurveillance?: LoanSurveillance;
}

export interface LoanPeriod {
  readonly years?: number;
  readonly months?: number;
}

export interface MortgageInstalment {
  readonly startDate?: DateTimeString;
  readonly endDate: DateTimeString;
  readonly payment: AmountWithCurrency;
  readonly principalRepayment: AmountWithCurrency;
  readonly interest: AmountWithCurrency;
  readonly interestMargin: AmountWithCurrency;
  readonly fundingPrincipalAmountOutstanding: AmountWithCurrency;
  readonly loanPrincipalAmountOutstanding: AmountWithCurrency;
  readonly discount: AmountWithCurrency;
  readonly taxDeductibles: AmountWithCurrency;
}

export interface MortgageLoanDetails {
  readonly productName?: string;
  readonly loanNumber: string;
  readonly outstandingAmount: AmountWithCurrency;
  readonly principalAmount: AmountWithCurrency;
  readonly interestRate: DecimalDescription;
  readonly interestMargin: DecimalDescription;
  readonly originalPeriod?: LoanPeriod;
  readonly remainingPeriod?: LoanPeriod;
  readonly instalmentSchedule?: readonly MortgageInstalment[];
}

export interface DlrLoanData {
  readonly loanNumber: string;
  readonly loanName: string;
  readonly loanTypeName?: string;
  readonly propertyAddress: string;
  readonly propertyPostCode: string;
  readonly propertyPostDistrict: string;
  readonly cashPrincipal: AmountWithCurrency;
  readonly bondPrincipal: AmountWithCurrency;
  readonly cashOutstandingDebt: AmountWithCurrency;
  readonly bondOutstandingDebt: AmountWithCurrency;
  readonly outstandingDebtDate: DateTimeString;
  readonly remainingMaturityText: string;
  readonly totalPayment: AmountWithCurrency;
  readonly dueDate: DateTimeString;
  readonly cashLoanInterestRate: DecimalDescription;
  readonly couponRate: DecimalDescription;
  readonly contributionRate: DecimalDescription;
  readonly interestRateValidFrom: DateTimeString;
  readonly interestRateValidTo: DateTimeString;
  readonly nextRefinancingDate: DateTimeString;
  readonly gracePeriodExpiry?: DateTimeString;
}

export interface DlrLoan {
  /** 1 to 10; tells which figures apply to the loan. */
  readonly layoutId: number;
  readonly data: DlrLoanData;
}

export interface SbabLoan {
  readonly id: number;
  readonly loanNumber: string;
  readonly currentInterestRate: DecimalDescription;
  readonly currentDebt: AmountWithCurrency;
  readonly principalAmount: AmountWithCurrency;
  readonly apartmentShare?: string;
}

export interface SbabLoanDetails {
  readonly accountNumber: string;
  readonly accountName: string;
  readonly fixedInterestRatePeriod?: number;
  readonly interestRateChangeDate: DateTimeString;
  readonly currentInterestRate: DecimalDescription;
  readonly currentDebt: AmountWithCurrency;
  readonly originalDebt: AmountWithCurrency;
  readonly amortizationAmount: AmountWithCurrency;
  readonly apartmentShare: string;
  readonly debitorSsn: string;
  readonly codebitorSsns?: readonly string[];
}

export interface BrfLoan {
  readonly loanId: string;
  readonly loanAccountType?: string;
  readonly registeredDebt: AmountWithCurrency;
  readonly outstandingDebt: AmountWithCurrency;
}

export interface BrfLoanDetails {
  readonly loanNumber: string;
  readonly referenceNumber: string;
  readonly type: string;
  readonly outstandingDebt?: AmountWithCurrency;
  readonly interestRate?: DecimalDescription;
  readonly interestStatus?: string;
  readonly refinancingDate?: DateTimeString;
  readonly created?: DateTimeString;
  readonly expirationDate?: DateTimeString;
  readonly lastUpdated?: DateTimeString;
}

export interface BrfPaymentPlanItem {
  readonly fromDate?: DateTimeString;
  readonly toDate?: DateTimeString;
  readonly interest?: DecimalDescription;
  readonly contribution?: DecimalDescription;
  readonly nextPayment?: DecimalDescription;
  readonly outstandingDebt?: DecimalDescription;
}

export interface BrfPaymentPlan {
  readonly loanNumber: string;
  readonly zudezLoanPaymentPlanItems: readonly BrfPaymentPlanItem[];
}

export const LoanCalculationCategory = {
  REMORTGAGE: 'Remortgage',
  REMORTGAGE_CASH: 'RemortgageCash',
  SUPPLEMENTARY: 'Supplementary',
} as const;
export type LoanCalculationCategory =
  (typeof LoanCalculationCategory)[keyof typeof LoanCalculationCategory];

export interface InfoMessageSection {
  readonly subHeadline: string;
  readonly infoMessages?: readonly string[];
}

export interface MortgageLoanFeesSection {
  readonly fees?: readonly { readonly displayName: string; readonly amount: AmountWithCurrency }[];
  readonly feesSum?: AmountWithCurrency;
}

/** Periods are ISO 8601 durations ("P30Y"). */
export interface NewMortgageLoan {
  readonly calculationId: string;
  readonly tenorPeriod: string;
  readonly interestOnlyPeriod?: string;
  readonly keyFigures?: {
    readonly loanProduct?: string;
    readonly creditor?: string;
    readonly principalAmount?: AmountWithCurrency;
    readonly tenorPeriod?: string;
    readonly numberOfInstalments?: number;
    readonly interestOnlyEndDate?: DateString;
    readonly bondPrice?: DecimalDescription;
    readonly interestRateVariabilityType?: string;
    readonly effectiveInterestRate?: DecimalDescription;
    readonly interestMarginRate?: DecimalDescription;
    readonly effectiveAnnualPercentageRate?: DecimalDescription;
    readonly sumOfInstalmentPayments?: AmountWithCurrency;
    readonly sumOfInterestAndInterestMargin?: AmountWithCurrency;
    readonly interestRateAdjustment?: string;
    readonly nextInterestRateResetDate?: DateString;
    readonly productLineId?: string;
    readonly interestRateResetName?: string;
  };
  readonly payment?: {
    readonly monthlyInstalmentPayment?: AmountWithCurrency;
    readonly monthlyInstalmentPaymentAfterTax?: AmountWithCurrency;
    readonly monthlyPrincipalRepayment?: AmountWithCurrency;
  };
  readonly comparison?: {
    readonly monthlyInstalmentPaymentAfterTaxIncreased?: AmountWithCurrency;
    readonly monthlyInstalmentPaymentAfterTaxDecreased?: AmountWithCurrency;
    readonly monthlyPrincipalRepaymentIncreased?: AmountWithCurrency;
    readonly monthlyPrincipalRepaymentDecreased?: AmountWithCurrency;
    readonly principalAmountOutstandingIncreased?: AmountWithCurrency;
    readonly principalAmountOutstandingDecreased?: AmountWithCurrency;
  };
  readonly feesSection?: MortgageLoanFeesSection;
  readonly extraInformation?: {
    readonly proceeds?: AmountWithCurrency;
    readonly bondProductId?: string;
    readonly netPresentValueAfterTax?: DecimalDescription;
    readonly loanInterestRate?: DecimalDescription;
  };
  readonly infoMessageSections?: readonly InfoMessageSection[];
}

export interface ExistingMortgageLoan {
  readonly keyFigures?: {
    readonly loanProduct?: string;
    readonly creditor?: string;
    readonly principalAmountOutstanding?: AmountWithCurrency;
    readonly effectiveInterestRate?: DecimalDescription;
    readonly interestMarginRate?: DecimalDescription;
    readonly remainingPeriodToMaturity?: string;
    readonly bondPrice?: DecimalDescription;
    readonly netPresentValueAfterTax?: AmountWithCurrency;
    readonly prepaymentMethod?: string;
  };
  readonly feesSection?: MortgageLoanFeesSection;
  readonly extraInformation?: {
    readonly monthlyInstalmentPayment?: AmountWithCurrency;
    readonly monthlyInstalmentPaymentAfterTax?: AmountWithCurrency;
    readonly monthlyPrincipalRepayment?: AmountWithCurrency;
    readonly bondProductIds?: readonly string[];
    readonly interestRate?: DecimalDescription;
  };
  readonly infoMessageSections?: readonly InfoMessageSection[];
}

export interface CalculateMortgageLoanResponse {
  readonly newLoans: readonly NewMortgageLoan[];
  readonly existingLoans?: readonly ExistingMortgageLoan[];
  readonly infoMessageSections?: readonly InfoMessageSection[];
}

export interface LoanRealProperties {
  readonly realPropertyAddress?: RealPropertyAddress;
  readonly realPropertyValue?: AmountWithCurrency;
}

interface PlainAmount {
  readonly amount: number;
  readonly currencyCode: string;
}

export interface CalculateMortgageLoanRequest {
  readonly agreements: readonly string[];
  readonly loans: readonly { readonly loanId: string; readonly prepay: boolean }[];
  readonly proceeds?: PlainAmount;
  readonly propertyValue?: PlainAmount;
}

export interface LoanProduct {
  readonly productLineId: string;
  readonly displayName: string;
  readonly interestRateResetName: string;
}

export interface RecalculateMortgageLoanRequest {
  readonly agreements: readonly string[];
  readonly calculationId: string;
  readonly interestOnlyPeriod: string | null;
  readonly tenorPeriod: string;
  readonly productLineId: string;
  readonly interestRateResetName: string;
}

export interface SendMortgageLoanCalculationsPayload {
  readonly agreements: readonly string[];
  readonly calculationText: string;
}
