import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { AccountDetails, GetAccountDetailsPayload } from '~/api/types/accounts';
import { assertExists } from '~/base/assertExists';

export const accountDetailsQueryCategory = 'accountDetails';

export const getAccountDetailsPayloadQueryKey = (payload?: GetAccountDetailsPayload): QueryKey => [
  accountDetailsQueryCategory,
  payload,
];

/** Terms, interest and owners of one account. */
export const useAccountDetails = <Data = AccountDetails>(
  payload?: GetAccountDetailsPayload,
  options?: QueryAccessorOptions<AccountDetails, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getAccountDetailsPayloadQueryKey(payload),
    queryFn: async (): Promise<AccountDetails> => {
      const existing = assertExists(payload, 'Expected payload to exist in accountDetails query');
      const { accountDetails } = await api.getAccountDetails(existing);
      return { ...accountDetails, ownerList: accountDetails.ownerList ?? [] };
    },
    enabled: Boolean(payload),
    ...options,
  });
};
