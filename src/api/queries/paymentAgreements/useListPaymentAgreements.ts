/*
 * Lists payment agreements as a cached query. The cache holds the whole response, and `select`
 * hands the hook's users just the array inside it. Without a payload the query is disabled.
 */
import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  ListPaymentAgreementsRequest,
  ListPaymentAgreementsResponse,
  PaymentAgreement,
} from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';

export const listPaymentAgreementsQueryCategory = 'listPaymentAgreements';

/**
 * The category comes first, so invalidating by it alone reaches the lists of all payloads.
 */
export const getListPaymentAgreementsKey = (payload?: ListPaymentAgreementsRequest) => [
  listPaymentAgreementsQueryCategory,
  payload,
];

export const getListPaymentAgreementsQueryOptions = (
  api: VyxApi,
  payload?: ListPaymentAgreementsRequest,
) => ({
  queryKey: getListPaymentAgreementsKey(payload),
  queryFn: () => api.listPaymentAgreements(assertExists(payload, 'Expected payload')),
  enabled: payload !== undefined,
  // This runs on reading, not on fetching: code that reads the cache directly gets the response
  // object, not the array.
  select: ({ paymentsAgreements }: ListPaymentAgreementsResponse) => paymentsAgreements,
});

/** What pays by itself: bills that are collected, and transfers that recur. */
export const useListPaymentAgreements = (
  payload?: ListPaymentAgreementsRequest,
  options?: QueryAccessorOptions<ListPaymentAgreementsResponse, readonly PaymentAgreement[]>,
) => useQuery({ ...getListPaymentAgreementsQueryOptions(useApi(), payload), ...options });
