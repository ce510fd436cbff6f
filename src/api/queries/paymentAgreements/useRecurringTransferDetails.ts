/*
 * Fetches the details of one recurring transfer as a cached query. It takes the same payload type
 * as the other agreement details, but its own category keeps the cache entries apart. No payload
 * means no request.
 */
import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  PaymentAgreementKeyPayload,
  RecurringTransferDetails,
} from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';

export const recurringTransferDetailsQueryCategory = 'recurringTransferDetails';

export const getRecurringTransferDetailsQueryKey = (payload?: PaymentAgreementKeyPayload) => [
  recurringTransferDetailsQueryCategory,
  payload,
];

/**
 * The options are built outside the hook, with the client passed in, so they can also be used
 * where hooks can't be called.
 */
export const recurringTransferDetailsQueryOptions = (
  api: VyxApi,
  payload?: PaymentAgreementKeyPayload,
) => ({
  queryKey: getRecurringTransferDetailsQueryKey(payload),
  queryFn: () =>
    api.getRecurringTransferDetails(
      assertExists(payload, 'Expected payload to exist in recurringTransferDetails query'),
    ),
  enabled: payload !== undefined,
});

/** Everything about one recurring transfer. */
export const useRecurringTransferDetails = (
  payload?: PaymentAgreementKeyPayload,
  options?: QueryAccessorOptions<RecurringTransferDetails>,
) => useQuery({ ...recurringTransferDetailsQueryOptions(useApi(), payload), ...options });
