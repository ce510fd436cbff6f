/** The one thing that a calculation changes about a loan. */
export const CalculationOption = {
  EXPIRATION_DATE: 'ExpirationDate',
  SETTLEMENT_AMOUNT: 'SettlementAmount',
} as const;
export type CalculationOption = (typeof CalculationOption)[keyof typeof CalculationOption];
