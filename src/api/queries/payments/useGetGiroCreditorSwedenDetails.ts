/*
 * Looks up the creditor of a Swedish giro number as a cached query, and reads the name from the
 * answer. Its category differs from the Danish one, so the two never share an entry. Without a
 * payload nothing is requested.
 */
import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  GetGiroCreditorSwedenDetailsPayload,
  GetGiroCreditorSwedenDetailsResponse,
} from '~/api/types/giro';
import { assertExists } from '~/base/assertExists';

export const getGiroCreditorSwedenDetailsQueryCategory = 'getGiroCreditorSwedenDetails';

export const getGiroCreditorSwedenDetailsQueryKey = (
  payload?: GetGiroCreditorSwedenDetailsPayload,
): QueryKey => [getGiroCreditorSwedenDetailsQueryCategory, payload];

export const getGetGiroCreditorSwedenDetailsQueryOptions = (
  api: VyxApi,
  payload?: GetGiroCreditorSwedenDetailsPayload,
) => ({
  queryKey: getGiroCreditorSwedenDetailsQueryKey(payload),
  queryFn: () => api.getGiroCreditorSwedenDetails(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** Who receives the money of a Swedish giro number. */
export const useGetGiroCreditorSwedenDetails = (
  payload?: GetGiroCreditorSwedenDetailsPayload,
  options?: QueryAccessorOptions<GetGiroCreditorSwedenDetailsResponse>,
) => useQuery({ ...getGetGiroCreditorSwedenDetailsQueryOptions(useApi(), payload), ...options });

/**
 * The `success` flag is checked first: a name in an answer that reports failure is not shown.
 * Before the answer is there, the name is undefined as well.
 */
export const creditorNameFromGiroCreditorSwedenDetails = (
  details: GetGiroCreditorSwedenDetailsResponse | undefined,
) => (details?.success ? details.result?.creditorName : undefined);
