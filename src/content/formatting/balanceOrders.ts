import { BalanceType } from '~/api/types/BalanceType';
import { ProductType } from '~/api/types/enums';
import type { CountryDescription } from './CountryDescription';

type BalanceOrder = Pick<
  CountryDescription,
  | 'getPrimaryBalance'
  | 'getPrimaryBalanceLabel'
  | 'getSecondaryBalance'
  | 'getSecondaryBalanceLabel'
>;

export const bookedBalanceFirst: BalanceOrder = {
  getPrimaryBalance: (account, balanceType = BalanceType.accountBalance) =>
    account[balanceType]?.balance,
  getPrimaryBalanceLabel: ({ balance }) => balance,
  getSecondaryBalance: (account, balanceType = BalanceType.accountBalance) =>
    account[balanceType]?.balanceDisposable,
  getSecondaryBalanceLabel: ({ balanceDisposable }) => balanceDisposable,
};

/**
 * A loan shows its debt first. The labels don't know the account: who shows a loan picks the label
 * of the balance that it shows.
 */
export const disposableBalanceFirst: BalanceOrder = {
  getPrimaryBalance: (account, balanceType = BalanceType.accountBalance) => {
    const balances = account[balanceType];
    return account.productType === ProductType.LOAN
      ? balances?.balance
      : balances?.balanceDisposable;
  },
  getPrimaryBalanceLabel: ({ balanceDisposable }) => balanceDisposable,
  getSecondaryBalance: (account, balanceType = BalanceType.accountBalance) => {
    const balances = account[balanceType];
    return account.productType === ProductType.LOAN
      ? balances?.balanceDisposable
      : balances?.balance;
  },
  getSecondaryBalanceLabel: ({ balance }) => balance,
};
