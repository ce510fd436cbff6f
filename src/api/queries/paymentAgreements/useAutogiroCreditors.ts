/*
 * Fetches a list of creditors as a cached query, one cache entry for each payload. Without a
 * payload the query waits, so a screen can call the hook before a choice has been made.
 */
import { useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  ListAutogiroCreditorsPayload,
  ListAutogiroCreditorsResponse,
} from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';

export const autogiroCreditorsQueryCategory = 'autogiroCreditors';

export const getAutogiroCreditorsQueryKey = (payload?: ListAutogiroCreditorsPayload) => [
  autogiroCreditorsQueryCategory,
  payload,
];

/** The creditors of one line of business. */
export const useAutogiroCreditors = (
  payload?: ListAutogiroCreditorsPayload,
  options?: QueryAccessorOptions<ListAutogiroCreditorsResponse>,
) => {
  const api = useApi();
  // The options come last: an `enabled` from the caller replaces the payload check below.
  return useQuery({
    queryKey: getAutogiroCreditorsQueryKey(payload),
    queryFn: () =>
      api.listAutogiroCreditors(
        assertExists(payload, 'Expected payload to exist in autogiroCreditors query'),
      ),
    enabled: payload !== undefined,
    ...options,
  });
};
