/*
 * Fetches the days for foreign transfers, through a hook for components and a promise for other
 * code. Both fall back on the same payment window and so meet in the same cache entry. The options
 * also accept a missing payload, which disables the query.
 */
import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  ForeignTransferDay,
  ListForeignTransferDaysPayload,
} from '~/api/types/foreignTransfers';
import { assertExists } from '~/base/assertExists';
import { getPaymentWindow } from './getPaymentWindow';

export const foreignTransferDaysQueryCategory = 'foreignTransferDays';

export const getForeignTransferDaysQueryKey = (
  payload?: ListForeignTransferDaysPayload,
): QueryKey => [foreignTransferDaysQueryCategory, payload];

/**
 * The window is the one used for bank days, under the field names this request expects.
 */
export const defaultForeignTransferDaysPayload = (): ListForeignTransferDaysPayload => {
  const { firstDay, lastDay } = getPaymentWindow();
  return { minDate: firstDay, maxDate: lastDay };
};

export const foreignTransferDaysQueryOptions = (
  api: VyxApi,
  payload?: ListForeignTransferDaysPayload,
) => ({
  queryKey: getForeignTransferDaysQueryKey(payload),
  queryFn: () => api.listForeignTransferDays(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/**
 * Leaving out the payload, or passing undefined, gives the default window, so the hook does not
 * wait for one.
 */
export const useForeignTransferDays = <Data = readonly ForeignTransferDay[]>(
  payload = defaultForeignTransferDaysPayload(),
  options?: QueryAccessorOptions<readonly ForeignTransferDay[], Data>,
) => useQuery({ ...foreignTransferDaysQueryOptions(useApi(), payload), ...options });

export const fetchForeignTransferDays = async (): Promise<readonly ForeignTransferDay[]> => {
  const { api, queryClient } = getVyxApi();
  return queryClient.fetchQuery(
    foreignTransferDaysQueryOptions(api, defaultForeignTransferDaysPayload()),
  );
};
