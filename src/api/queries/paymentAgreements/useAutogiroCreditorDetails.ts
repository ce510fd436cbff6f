/*
 * Looks up the details behind a Bankgiro number as a cached query. The key and the request use the
 * same payload, so each number has its own cache entry. Until there is a payload the query is
 * disabled and nothing is sent.
 */
import { useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { AutoGiroCreditorDetails } from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly bgNumber: string };

export const autogiroCreditorDetailsQueryCategory = 'autogiroCreditorDetails';

export const getAutogiroCreditorDetailsQueryKey = (payload?: Payload) => [
  autogiroCreditorDetailsQueryCategory,
  payload,
];

export const getAutogiroCreditorDetailsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getAutogiroCreditorDetailsQueryKey(payload),
  // `enabled` does not stop a manual refetch, so the payload is checked again here before the
  // request.
  queryFn: () => api.getAutogiroCreditorDetails(assertExists(payload, 'Expected payload')),
  enabled: payload !== undefined,
  // An unknown number stays unknown.
  retry: false,
});

/** Whom a Bankgiro number belongs to. */
export const useAutogiroCreditorDetails = (
  payload?: Payload,
  options?: QueryAccessorOptions<AutoGiroCreditorDetails>,
) => useQuery({ ...getAutogiroCreditorDetailsQueryOptions(useApi(), payload), ...options });
