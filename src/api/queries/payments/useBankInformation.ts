/*
 * Finds the bank for a clearing number, as a hook or as a promise, with one cache entry for both.
 * An answer without a bank becomes an error, so whoever gets data can rely on a bank being there.
 */
import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { BankInformation, GetBankNamePayload } from '~/api/types/payments';
import { assertExists } from '~/base/assertExists';

/** The answer names no bank: nobody has this clearing number. */
export class UnknownBankError extends Error {}

export const bankInformationQueryCategory = 'bankInformationQueryCategory';

export const bankInformationQueryKey = (payload?: GetBankNamePayload): QueryKey => [
  bankInformationQueryCategory,
  payload,
];

export const bankInformationQueryOptions = (api: VyxApi, payload?: GetBankNamePayload) => ({
  queryKey: bankInformationQueryKey(payload),
  queryFn: async () => {
    const { getBankNameResponse } = await api.getBankName(
      assertExists(payload, `Expected payload to exist in ${bankInformationQueryCategory} query`),
    );
    // Thrown rather than returned: a query function must not answer undefined, and the class lets
    // callers tell an unknown bank from a failed request.
    if (!getBankNameResponse.bankInformation) {
      throw new UnknownBankError('Expected the bank to be known');
    }
    return getBankNameResponse.bankInformation;
  },
  enabled: payload !== undefined,
});

/** The bank behind a clearing number. */
export const useBankInformation = (
  payload?: GetBankNamePayload,
  options?: QueryAccessorOptions<BankInformation>,
) => useQuery({ ...bankInformationQueryOptions(useApi(), payload), ...options });

/**
 * The payload is required here because `fetchQuery` does not heed `enabled`.
 */
export const fetchBankInformation = (payload: GetBankNamePayload, api: VyxApi) =>
  queryClient.fetchQuery(bankInformationQueryOptions(api, payload));
