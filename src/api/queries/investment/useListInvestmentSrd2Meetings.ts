import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SRD2Custody } from '~/api/types/generalMeetings';
import { assertExists } from '~/base/assertExists';

export const listInvestmentSrd2MeetingsQueryCategory = 'listInvestmentSrd2Meetings';

export const getListInvestmentSrd2MeetingsQueryKey = (payload?: {
  readonly agreements: readonly string[];
}): QueryKey => [listInvestmentSrd2MeetingsQueryCategory, payload];

export const getListInvestmentSrd2MeetingsQueryOptions = (
  api: VyxApi,
  payload?: { readonly agreements: readonly string[] },
) => ({
  queryKey: getListInvestmentSrd2MeetingsQueryKey(payload),
  queryFn: () => api.listInvestmentSrd2Meetings(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** General meetings of the companies that the customer owns a part of. */
export const useListInvestmentSrd2Meetings = <Data = readonly SRD2Custody[]>(
  payload?: { readonly agreements: readonly string[] },
  options?: QueryAccessorOptions<readonly SRD2Custody[], Data>,
) => useQuery({ ...getListInvestmentSrd2MeetingsQueryOptions(useApi(), payload), ...options });
