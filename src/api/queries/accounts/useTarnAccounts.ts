import type { QueryClient, QueryKey } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { getTarnAccountsQueryKey, tarnAccountsQueryCategory } from './tarnAccountsQueryKeys';

/** The accounts of several agreements as one list, each agreement's answer cached by itself. */
export const tarnAccountsQueryOptions = (
  api: VyxApi,
  queryClient: QueryClient,
  accountHolders: readonly TarnAccountHolder[],
) => ({
  queryKey: [tarnAccountsQueryCategory, accountHolders] as QueryKey,
  queryFn: async () => {
    const answers = await Promise.all(
      accountHolders.map(({ selfServiceAgreement }) =>
        queryClient.fetchQuery({
          queryKey: getTarnAccountsQueryKey(selfServiceAgreement),
          queryFn: () =>
            api.listCustomerAccounts(
              { selfServiceAgreement: { agreementCombinedKey: selfServiceAgreement } },
              { cache: false, debounce: false },
            ),
        }),
      ),
    );
    return answers.flatMap(({ accountList }) => accountList);
  },
  enabled: accountHolders.length > 0,
});
