import { isUpdatingSelector } from '~/api/entities/collections';
import { filterAccountsByAccountHolder } from '~/api/queries/accounts/accountGroups';
import type { AccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import type { RootState } from '~/app/store/rootReducer';
import { memoizeLatest } from '~/base/helpers/memoizeLatest';

type Account = TarnAccount | TinkAccount;

const joinAccounts = memoizeLatest(
  (tarnAccounts: readonly TarnAccount[], tinkAccounts: readonly TinkAccount[]): Account[] => [
    ...tarnAccounts,
    ...tinkAccounts,
  ],
);

const accounts = ({ entities }: RootState) =>
  joinAccounts(entities.accounts.all, entities.tinkAccounts.all);

const byId = ({ entities }: RootState, accountCombinedKey: string): Account | undefined =>
  entities.accounts.byId[accountCombinedKey] ?? entities.tinkAccounts.byId[accountCombinedKey];

const makeAccountHolderAccountsSelector = () => {
  const select = memoizeLatest(filterAccountsByAccountHolder<Account>);
  return (state: RootState, accountHolders: AccountHolder | readonly AccountHolder[]) =>
    select(accounts(state), accountHolders);
};

/** The accounts that the store holds, at this bank and at others. */
export const accountSelector = {
  accounts,
  tarnAccounts: ({ entities }: RootState) => entities.accounts.all,
  tinkAccounts: ({ entities }: RootState) => entities.tinkAccounts.all,
  byId,
  /** A look-up computes nothing, so all readers can share it. */
  makeByIdSelector: () => byId,
  accountHolderAccounts: makeAccountHolderAccountsSelector(),
  makeAccountHolderAccountsSelector,
  isUpdating: isUpdatingSelector(),
};
