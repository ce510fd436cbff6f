import { type QueryClient, type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import { assertIsDefined } from '~/base/errors/errors';
import { readAccountList } from './readAccountList';
import { sortAccounts } from './sortAccounts';
import { getTarnAccountsQueryKey, tarnAccountsQueryCategory } from './tarnAccountsQueryKeys';

export const getTarnAccountsBulkQueryKey = (
  accountHolders: readonly TarnAccountHolder[] | undefined,
): QueryKey => [tarnAccountsQueryCategory, accountHolders];

const readAccountsOf = (api: VyxApi, client: QueryClient, agreementCombinedKey: string) => {
  const queryKey = getTarnAccountsQueryKey(agreementCombinedKey);
  // What was asked before a change would answer with the state before it: nobody joins that read.
  void client.resetQueries({
    queryKey,
    exact: true,
    predicate: ({ state }) => state.isInvalidated,
  });
  return client.fetchQuery({
    queryKey,
    queryFn: () =>
      api.listCustomerAccounts(
        { selfServiceAgreement: { agreementCombinedKey } },
        { cache: false, debounce: false },
      ),
  });
};

/** The accounts of several agreements as one list, each agreement's answer cached by itself. */
export const tarnAccountsQueryOptions = (
  api: VyxApi,
  client: QueryClient,
  accountHolders: readonly TarnAccountHolder[] | undefined,
) => ({
  queryKey: getTarnAccountsBulkQueryKey(accountHolders),
  queryFn: async () => {
    assertIsDefined(accountHolders, 'Expected TArn account payload');
    const answers = await Promise.all(
      accountHolders.map(({ selfServiceAgreement }) =>
        readAccountsOf(api, client, selfServiceAgreement),
      ),
    );
    return sortAccounts(answers.flatMap(readAccountList));
  },
  enabled: Boolean(accountHolders?.length),
});

export const useTarnAccounts = (
  accountHolders: readonly TarnAccountHolder[] | undefined,
  options?: QueryAccessorOptions<TarnAccount[]>,
) =>
  useQuery({
    ...tarnAccountsQueryOptions(useApi(), queryClient, accountHolders),
    ...options,
    enabled: Boolean(accountHolders),
  });
