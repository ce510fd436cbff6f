import type { AccountBalance, TarnAccount } from '~/api/types/accounts';
import type { BalanceType } from '~/api/types/BalanceType';
import type { Country } from '~/api/types/Country';
import type { GiroData } from '~/api/types/giro';

export type AccountWithBalances = Pick<
  TarnAccount,
  'productType' | 'accountBalance' | 'nativeBalance'
>;

export interface BalanceLabels {
  readonly balance: string;
  readonly balanceDisposable: string;
}

/** How the banks of one country order an account's balances and write their numbers. */
export interface CountryDescription {
  readonly country: Country;
  readonly getPrimaryBalance: (
    account: AccountWithBalances,
    balanceType?: BalanceType,
  ) => AccountBalance['balance'];
  readonly getPrimaryBalanceLabel: (labels: BalanceLabels) => string;
  readonly getSecondaryBalance: (
    account: AccountWithBalances,
    balanceType?: BalanceType,
  ) => AccountBalance['balance'];
  readonly getSecondaryBalanceLabel: (labels: BalanceLabels) => string;
  /** Only Swedish accounts have a short form. An unknown number gives no text. */
  readonly formatAccountNumber: (accountNumber: string | undefined, shortForm?: boolean) => string;
  readonly formatClearingNumber: (clearingNumber: string) => string;
  readonly formatAccountAndClearingNumber: (
    accountNumber: string | undefined,
    clearingNumber: string | undefined,
    shortForm?: boolean,
  ) => string;
  readonly getDefaultReceiverText: (first: string, second: string) => string;
  readonly formatGiroNumber: (giro: GiroData) => string;
}
