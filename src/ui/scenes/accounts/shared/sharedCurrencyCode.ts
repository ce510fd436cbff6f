import type { TarnAccount } from '~/api/types/accounts';
import { allEqual } from '~/app/helpers/lists';

/** Whether balances can stand in a list without their currencies. */
export const sharedCurrencyCode = (accounts: readonly Pick<TarnAccount, 'accountBalance'>[]) =>
  allEqual(accounts.map(({ accountBalance }) => accountBalance.currencyCode));
