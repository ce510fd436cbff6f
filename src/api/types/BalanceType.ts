/** The values name the balance records of an account. */
export const BalanceType = {
  accountBalance: 'accountBalance',
  nativeBalance: 'nativeBalance',
} as const;
export type BalanceType = (typeof BalanceType)[keyof typeof BalanceType];
