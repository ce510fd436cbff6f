/*
 * Fetches the details of one payment agreement, cached under the key payload that names it. The
 * hook may be called before an agreement is chosen: the query stays disabled until the payload
 * arrives, then runs by itself.
 */
import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  PaymentAgreementKeyPayload,
  PaymentAgreementsDetails,
} from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';

export const paymentAgreementsDetailsQueryCategory = 'paymentAgreementsDetails';

export const getPaymentAgreementsDetailsQueryKey = (payload?: PaymentAgreementKeyPayload) => [
  paymentAgreementsDetailsQueryCategory,
  payload,
];

export const getPaymentAgreementsDetailsQueryOptions = (
  api: VyxApi,
  payload?: PaymentAgreementKeyPayload,
) => ({
  queryKey: getPaymentAgreementsDetailsQueryKey(payload),
  // The assertion covers runs that pass by `enabled`, such as a manual refetch, and its message
  // names the query that lacked its payload.
  queryFn: () =>
    api.getPaymentAgreementsDetails(
      assertExists(payload, 'Expected payload to exist in paymentAgreementsDetails query'),
    ),
  enabled: payload !== undefined,
});

/** Everything about one agreement by which a creditor collects its bills. */
export const usePaymentAgreementsDetails = (
  payload?: PaymentAgreementKeyPayload,
  options?: QueryAccessorOptions<PaymentAgreementsDetails>,
) => useQuery({ ...getPaymentAgreementsDetailsQueryOptions(useApi(), payload), ...options });
