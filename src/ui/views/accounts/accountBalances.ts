import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';

type AccountBalances = Pick<TarnAccount | TinkAccount, 'accountBalance'>;

export const showSecondaryBalance = ({ accountBalance }: AccountBalances) =>
  accountBalance?.balance?.decimalValue !== accountBalance?.balanceDisposable?.decimalValue;

/** Balances bear their currency only in a list where it differs. */
export const sharedCurrencyCode = (accounts: readonly AccountBalances[]) =>
  new Set(accounts.flatMap(({ accountBalance }) => accountBalance?.currencyCode ?? [])).size <= 1;
