/** Kinds of rows, and of the sections that hold them, in lists of an account's activity. */
export const AccountTransactionType = {
  STANDARD: 'Standard',
  /** One posting of a booking that stands for several. */
  STANDARD_COMBINED_POST: 'StandardCombinedPost',
  FUTURE: 'Future',
  /** One payment of a future payment that stands for several. */
  FUTURE_COMBINED_PAYMENT: 'FutureCombinedPayment',
  TINK: 'Tink',
  RESERVATION: 'Reservation',
  LOAN_NEXT_REPAYMENT: 'LoanRepayment',
} as const;
export type AccountTransactionType =
  (typeof AccountTransactionType)[keyof typeof AccountTransactionType];
