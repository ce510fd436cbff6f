/*
 * Looks up the creditor of a Danish giro payment as a cached query, and picks the creditor's name
 * out of the answer. The query is disabled until there is a payload. An answer can arrive and
 * still report no success, so having data does not mean having a creditor.
 */
import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  GetGiroCreditorDenmarkDetailsPayload,
  GetGiroCreditorDenmarkDetailsResponse,
} from '~/api/types/giro';
import { assertExists } from '~/base/assertExists';

export const getGiroCreditorDenmarkDetailsQueryCategory = 'getGiroCreditorDenmarkDetails';

export const getGetGiroCreditorDenmarkDetailsQueryKey = (
  payload?: GetGiroCreditorDenmarkDetailsPayload,
): QueryKey => [getGiroCreditorDenmarkDetailsQueryCategory, payload];

export const getGetGiroCreditorDenmarkDetailsQueryOptions = (
  api: VyxApi,
  payload?: GetGiroCreditorDenmarkDetailsPayload,
) => ({
  queryKey: getGetGiroCreditorDenmarkDetailsQueryKey(payload),
  queryFn: () => api.getGiroCreditorDenmarkDetails(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** Who receives the money of a Danish payment slip. */
export const useGetGiroCreditorDenmarkDetails = (
  payload?: GetGiroCreditorDenmarkDetailsPayload,
  options?: QueryAccessorOptions<GetGiroCreditorDenmarkDetailsResponse>,
) => useQuery({ ...getGetGiroCreditorDenmarkDetailsQueryOptions(useApi(), payload), ...options });

/**
 * Gives undefined while nothing is loaded, when `success` is false and when the result is missing,
 * so callers have one case to handle.
 */
export const creditorNameFromGiroCreditorDenmarkDetails = (
  details: GetGiroCreditorDenmarkDetailsResponse | undefined,
) => (details?.success ? details.result?.creditorName : undefined);
