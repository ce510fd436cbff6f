import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { LoanAccountDetails } from '~/api/types/loans';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly accountCombinedKey: string };

export const getLoanAccountDetailsQueryCategory = 'getLoanAccountDetails';

export const getGetLoanAccountDetailsQueryKey = (payload?: Payload): QueryKey => [
  getLoanAccountDetailsQueryCategory,
  payload,
];

export const getGetLoanAccountDetailsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getGetLoanAccountDetailsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.getLoanAccountDetails(payload);
  },
  enabled: Boolean(payload),
});

export const useGetLoanAccountDetails = (
  payload?: Payload,
  options?: QueryAccessorOptions<LoanAccountDetails>,
) => useQuery({ ...getGetLoanAccountDetailsQueryOptions(useApi(), payload), ...options });
