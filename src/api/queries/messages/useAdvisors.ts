import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListAdvisorsResponse } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';

export const advisorsQueryCategory = 'advisors';

type Payload = { readonly agreements: readonly string[] };
type AdvisorOptions = { readonly limitAdvisorsToOwn: boolean };

export const getAdvisorsQueryKey = (
  payload: Payload | undefined,
  advisorOptions: AdvisorOptions = { limitAdvisorsToOwn: false },
): QueryKey => [advisorsQueryCategory, payload, advisorOptions];

export const getAdvisorsQueryOptions = (
  api: VyxApi,
  payload: Payload | undefined,
  advisorOptions: AdvisorOptions,
) => ({
  queryKey: getAdvisorsQueryKey(payload, advisorOptions),
  queryFn: () =>
    api.listAdvisors(
      assertExists(payload, 'Expected payload to exist in advisors query'),
      advisorOptions.limitAdvisorsToOwn,
    ),
  enabled: payload !== undefined,
});

/** The bank's advisers for some agreements, or only the customer's own ones. */
export const useAdvisors = (
  payload?: Payload,
  advisorOptions: AdvisorOptions = { limitAdvisorsToOwn: false },
  options?: QueryAccessorOptions<ListAdvisorsResponse>,
) => useQuery({ ...getAdvisorsQueryOptions(useApi(), payload, advisorOptions), ...options });
