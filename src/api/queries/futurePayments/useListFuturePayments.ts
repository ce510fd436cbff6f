import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  FuturePayment,
  ListFuturePaymentsPayload,
  ListFuturePaymentsResponse,
} from '~/api/types/futurePayments';

export const listFuturePaymentsQueryCategory = 'listFuturePayments';

/** One key for both versions: a bank uses only one of them. */
export const listFuturePaymentsQueryKey = (payload: ListFuturePaymentsPayload): QueryKey => [
  listFuturePaymentsQueryCategory,
  payload,
];

const createQueryOptions = (
  payload: ListFuturePaymentsPayload,
  list: () => Promise<ListFuturePaymentsResponse>,
) => ({
  queryKey: listFuturePaymentsQueryKey(payload),
  queryFn: async () => (await list()).futurePayments ?? [],
});

export const listFuturePaymentsQueryOptions = (payload: ListFuturePaymentsPayload, api: VyxApi) =>
  createQueryOptions(payload, () => api.listFuturePayments(payload));

export const listFuturePaymentsQueryOptionsV2 = (payload: ListFuturePaymentsPayload, api: VyxApi) =>
  createQueryOptions(payload, () => api.listFuturePaymentsV2(payload));

type Options = QueryAccessorOptions<readonly FuturePayment[]>;

export const useListFuturePayments = (payload: ListFuturePaymentsPayload, options?: Options) =>
  useQuery({ ...listFuturePaymentsQueryOptions(payload, useApi()), ...options });

export const useListFuturePaymentsV2 = (payload: ListFuturePaymentsPayload, options?: Options) =>
  useQuery({ ...listFuturePaymentsQueryOptionsV2(payload, useApi()), ...options });
