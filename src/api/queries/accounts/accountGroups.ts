import {
  isTarnAccount,
  isTarnAccountHolder,
  isTinkAccountHolder,
} from '~/api/guards/accountGuards';
import type {
  AccountHolder,
  TarnAccountHolder,
  TinkAccountHolder,
} from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { sortAccounts } from './sortAccounts';

export type AccountGroup<
  Account extends TarnAccount | TinkAccount = TarnAccount | TinkAccount,
  Holder extends AccountHolder = AccountHolder,
> = {
  readonly accountHolder: Holder;
  /** Never empty. */
  readonly accounts: readonly Account[];
};

const belongsTo = (account: TarnAccount | TinkAccount, holder: AccountHolder) =>
  isTarnAccountHolder(holder)
    ? isTarnAccount(account) && account.agreementCombinedKey === holder.selfServiceAgreement
    : !isTarnAccount(account) && account.credentialsId === holder.id;

/** Holder after holder, each one's accounts in the customer's order. */
export const filterAccountsByAccountHolder = <Account extends TarnAccount | TinkAccount>(
  accounts: readonly Account[],
  accountHolders: AccountHolder | readonly AccountHolder[],
): Account[] =>
  [accountHolders]
    .flat()
    .flatMap((holder) => sortAccounts(accounts.filter((account) => belongsTo(account, holder))));

/** In the order of the holders, without those that have no account. */
export const groupByAccountHolder = <
  Account extends TarnAccount | TinkAccount,
  Holder extends AccountHolder,
>(
  accountHolders: readonly Holder[],
  findAccounts: (holder: Holder) => readonly Account[],
): AccountGroup<Account, Holder>[] =>
  accountHolders
    .map((accountHolder) => ({ accountHolder, accounts: findAccounts(accountHolder) }))
    .filter(({ accounts }) => accounts.length > 0);

export const getGroupedAccountHolders = (accountHolders: readonly AccountHolder[]) => ({
  tarnAccountHolders: accountHolders.filter(isTarnAccountHolder) as readonly TarnAccountHolder[],
  tinkHolders: accountHolders.filter(isTinkAccountHolder) as readonly TinkAccountHolder[],
});

export const getCombinedAccountNameAndNumber = (name: string | undefined, accountNumber: string) =>
  name && accountNumber ? `${name} (${accountNumber})` : name || accountNumber;
