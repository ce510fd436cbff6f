import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TarnAccount } from '~/api/types/accounts';
import { assertExists } from '~/base/assertExists';
import { readAccountList } from './readAccountList';

type Payload = { readonly accountCombinedKey: string };

export const availableCoverageAccountsQueryCategory = 'availableCoverageAccounts';

export const getAvailableCoverageAccountsQueryKey = (payload?: Payload): QueryKey => [
  availableCoverageAccountsQueryCategory,
  payload,
];

export const getAvailableCoverageAccountsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getAvailableCoverageAccountsQueryKey(payload),
  queryFn: async () => {
    const existing = assertExists(payload, 'Expected payload');
    const { accounts } = await api.listAvailableCoverageAccounts(existing);
    return readAccountList({ accountList: accounts });
  },
  enabled: payload !== undefined,
});

/** From where money can be moved when this account is overdrawn. */
export const useAvailableCoverageAccounts = (
  payload?: Payload,
  options?: QueryAccessorOptions<TarnAccount[]>,
) => useQuery({ ...getAvailableCoverageAccountsQueryOptions(useApi(), payload), ...options });
