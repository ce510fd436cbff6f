import { isTarnAccount, isTinkAccount } from '~/api/guards/accountGuards';
import {
  filterAccountsByAccountHolder,
  groupByAccountHolder,
} from '~/api/queries/accounts/accountGroups';
import { sortAccounts } from '~/api/queries/accounts/sortAccounts';
import { useTarnAccounts } from '~/api/queries/accounts/useTarnAccounts';
import { useTinkAccountHolders } from '~/api/queries/aggregatedAccounts/useTinkAccountHolders';
import { useTinkAccounts } from '~/api/queries/aggregatedAccounts/useTinkAccounts';
import { useSelector } from '~/base/appStoreHooks';
import { usePSD2Available } from '~/core/featureFlags/usePSD2Available';
import { companySelectorSelector } from './companySelectorReducer';

/** All accounts of those whom the customer acts for, and the customer's accounts at other banks. */
export const useAccounts = () => {
  const tarnAccountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  const tarnQuery = useTarnAccounts(tarnAccountHolders);
  const isPsd2Available = usePSD2Available();
  const tinkHoldersQuery = useTinkAccountHolders({ enabled: isPsd2Available });
  // Asked for while the connections are still loading, too.
  const tinkQuery = useTinkAccounts(tinkHoldersQuery.data, { enabled: isPsd2Available });
  const tinkQueries = [tinkHoldersQuery, tinkQuery];
  const isLoading = [tarnQuery, ...tinkQueries].some((query) => query.isLoading);
  const hasTinkAccounts = tinkQueries.some(({ data }) => data?.length);

  const tarnAccounts =
    tarnQuery.data &&
    sortAccounts(filterAccountsByAccountHolder(tarnQuery.data, tarnAccountHolders));

  return {
    accounts: tarnAccounts && [...tarnAccounts, ...sortAccounts(tinkQuery.data ?? [])],
    tarnAccounts,
    tarnAccountHolders,
    tinkAccountHolders: tinkHoldersQuery.data,
    /** Otherwise accounts at other banks may be missing. */
    areTinkAccountsComplete: tinkQuery.isSuccess,
    /** Why there are none, of a customer who is known to have some. */
    tinkError: hasTinkAccounts ? (tinkQueries.find(({ data }) => !data)?.error ?? null) : null,
    isLoading,
    // While anything is still being read, an outage at other banks doesn't tell that an account is missing.
    error: tarnQuery.error ?? (isLoading ? null : tinkQuery.error),
  };
};

export const useAccountGroups = () => {
  const { accounts, tarnAccountHolders, tinkAccountHolders, isLoading, error, tinkError } =
    useAccounts();
  const data = accounts
    ? {
        tarnAccountsGroupList: groupByAccountHolder(tarnAccountHolders, (holder) =>
          filterAccountsByAccountHolder(accounts, holder).filter(isTarnAccount),
        ),
        tinkAccountsGroupList: groupByAccountHolder(tinkAccountHolders ?? [], (holder) =>
          filterAccountsByAccountHolder(accounts, holder).filter(isTinkAccount),
        ),
      }
    : null;
  return { data, isLoading, error, tinkError };
};
