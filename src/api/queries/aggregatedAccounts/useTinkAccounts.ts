import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import { sortAccounts } from '~/api/queries/accounts/sortAccounts';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import type { TinkAccount } from '~/api/types/tink';
import { convertTinkAccountToTarnAccount } from './convertTinkAccountToTarnAccount';

export const tinkAccountsQueryCategory = 'tinkAccounts';

export const tinkAccountsQueryKey = (
  accountHolders: readonly TinkAccountHolder[] | undefined,
): QueryKey => [tinkAccountsQueryCategory, accountHolders];

/** The holders only tell cache entries apart: the answer is always all of the customer's accounts. */
export const tinkAccountsQueryOptions = (
  api: VyxApi,
  accountHolders: readonly TinkAccountHolder[] | undefined,
) => ({
  queryKey: tinkAccountsQueryKey(accountHolders),
  queryFn: async () => {
    const { accounts = [] } = await api.listTinkAccounts(undefined, {
      cache: false,
      debounce: false,
    });
    return sortAccounts(accounts.map(convertTinkAccountToTarnAccount));
  },
  enabled: Boolean(accountHolders?.length),
});

export const useTinkAccounts = (
  accountHolders: readonly TinkAccountHolder[] | undefined,
  options?: QueryAccessorOptions<TinkAccount[]>,
) => useQuery({ ...tinkAccountsQueryOptions(useApi(), accountHolders), ...options });
