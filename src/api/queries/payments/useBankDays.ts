/*
 * Fetches the bank days of a period, for components through a hook and for other code through a
 * promise. Both use the same options and the same default period, so they share a cache entry.
 */
import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { BankDay, ListBankDaysPayload } from '~/api/types/payments';
import { getPaymentWindow } from './getPaymentWindow';

export const bankDaysQueryCategory = 'bankDays';

export const getBankDaysQueryKey = (payload: ListBankDaysPayload): QueryKey => [
  bankDaysQueryCategory,
  payload,
];

/**
 * Taken on a bank day of 2026-12-22, the period ends on 2027-12-23. It is worked out anew at each
 * call, so after midnight at the bank the key changes and a new list is fetched.
 */
export const defaultListBankDaysPayload = (): ListBankDaysPayload => {
  const { firstDay, lastDay } = getPaymentWindow();
  return { startDate: firstDay, endDate: lastDay };
};

export const bankDaysQueryOptions = (payload: ListBankDaysPayload, api: VyxApi) => ({
  queryKey: getBankDaysQueryKey(payload),
  // Without a list every day can be chosen, and the bank has the last word.
  queryFn: async () => (await api.listBankDays(payload)).listBankDaysResponse?.bankDaysList ?? [],
});

export const useBankDays = <Data = readonly BankDay[]>(
  payload = defaultListBankDaysPayload(),
  options?: QueryAccessorOptions<readonly BankDay[], Data>,
) => useQuery({ ...bankDaysQueryOptions(payload, useApi()), ...options });

export const fetchBankDays = async (): Promise<readonly BankDay[]> => {
  const { api, queryClient } = getVyxApi();
  return queryClient.fetchQuery(bankDaysQueryOptions(defaultListBankDaysPayload(), api));
};
