/*
 * Fetches the details of one repeating pension payment as a cached query, with one entry for each
 * payload. The hook joins the shared options with the caller's, and the caller's win.
 */
import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  PaymentAgreementKeyPayload,
  RepeatingPensionDetails,
} from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';

export const repeatingPensionDetailsQueryCategory = 'repeatingPensionDetails';

/**
 * Keys are compared by content, so a new payload object with the same values finds the same entry.
 */
export const getRepeatingPensionDetailsQueryKey = (payload?: PaymentAgreementKeyPayload) => [
  repeatingPensionDetailsQueryCategory,
  payload,
];

export const getRepeatingPensionDetailsQueryOptions = (
  api: VyxApi,
  payload?: PaymentAgreementKeyPayload,
) => ({
  queryKey: getRepeatingPensionDetailsQueryKey(payload),
  queryFn: () => api.getRepeatingPensionDetails(assertExists(payload, 'Expected payload')),
  enabled: payload !== undefined,
});

/** Everything about one regular payment to a pension. */
export const useRepeatingPensionDetails = (
  payload?: PaymentAgreementKeyPayload,
  options?: QueryAccessorOptions<RepeatingPensionDetails>,
) => useQuery({ ...getRepeatingPensionDetailsQueryOptions(useApi(), payload), ...options });
