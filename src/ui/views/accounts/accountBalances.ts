import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';

type AccountBalances = Pick<TarnAccount | TinkAccount, 'accountBalance'>;

export const showSecondaryBalance = ({ accountBalance }: AccountBalances) =>
  accountBalance.balance.decimalValue !== accountBalance.balanceDisposable.decimalValue;

/** Balances bear their currency only in a list where it differs. */
export const sharedCurrencyCode = (accounts: readonly AccountBalances[]) =>
  accounts.every(
    ({ accountBalance }) =>
      accountBalance.currencyCode === accounts[0]?.accountBalance.currencyCode,
  );
