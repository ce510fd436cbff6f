import type { CalculatedPaymentPlanRow, CoreLoanPaymentPlanRow } from '~/api/types/loans';

/** Which amount of each year the customer compares. */
export const PlanAmountType = {
  REMAINING_DEBT: 'RemainingDebt',
  INTEREST_AMOUNT: 'InterestAmount',
  DEPRECIATION_AMOUNT: 'DepreciationAmount',
  SETTLEMENT_AMOUNT: 'SettlementAmount',
} as const;
export type PlanAmountType = (typeof PlanAmountType)[keyof typeof PlanAmountType];

const amounts = {
  [PlanAmountType.REMAINING_DEBT]: { field: 'remainingDebt', label: 'columnOutstandingDebt' },
  [PlanAmountType.INTEREST_AMOUNT]: { field: 'interestAmount', label: 'columnInterestAmount' },
  [PlanAmountType.DEPRECIATION_AMOUNT]: {
    field: 'depreciationAmount',
    label: 'columnInstallmentAmount',
  },
  [PlanAmountType.SETTLEMENT_AMOUNT]: {
    field: 'settlementAmount',
    label: 'columnSettlementAmount',
  },
} as const;

export type InstallmentLabels = Readonly<
  Record<(typeof amounts)[keyof typeof amounts]['label'], string>
>;

export const getInstallmentLabel = (type: PlanAmountType, labels: InstallmentLabels) =>
  labels[amounts[type].label];

export const getSelectedPlanAmount = (
  row: CoreLoanPaymentPlanRow | CalculatedPaymentPlanRow,
  type: PlanAmountType,
) => row[amounts[type].field];
