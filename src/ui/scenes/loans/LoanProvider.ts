/** The lenders beside the bank whose mortgage loans the app shows. */
export const LoanProvider = { ZODARIVOREV: 0, DLR: 1, SBAB: 2, BRF: 3 } as const;
export type LoanProvider = (typeof LoanProvider)[keyof typeof LoanProvider];
