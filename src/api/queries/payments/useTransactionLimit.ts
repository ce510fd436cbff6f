/*
 * Fetches the transaction limit as a cached query. The key has no payload, so there is a single
 * entry.
 */
import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TransactionLimit } from '~/api/types/accounts';

export const transactionLimitQueryCategory = 'transactionLimit';

export const getTransactionLimitQueryKey = (): QueryKey => [transactionLimitQueryCategory];

export const getTransactionLimitQueryOptions = (api: VyxApi) => ({
  queryKey: getTransactionLimitQueryKey(),
  queryFn: () => api.getTransactionLimit(),
});

/**
 * The data may be a string instead of a limit: narrow it with `hasPaymentLimit` before reading an
 * amount.
 */
export const useTransactionLimit = (options?: QueryAccessorOptions<TransactionLimit | string>) =>
  useQuery({ ...getTransactionLimitQueryOptions(useApi()), ...options });
