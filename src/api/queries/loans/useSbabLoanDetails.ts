import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SbabLoanDetails } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly loanId: number | string };

export const sbabLoanDetailsQueryCategory = 'sbabLoanDetails';

export const getSbabLoanDetailsQueryKey = (payload?: Payload): QueryKey => [
  sbabLoanDetailsQueryCategory,
  payload,
];

const getSbabLoanDetailsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getSbabLoanDetailsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload to exist in sbabLoanDetails query');
    return api.getSbabLoanDetails(payload);
  },
  enabled: Boolean(payload),
});

export const useSbabLoanDetails = (
  payload?: Payload,
  options?: QueryAccessorOptions<SbabLoanDetails>,
) => useQuery({ ...getSbabLoanDetailsQueryOptions(useApi(), payload), ...options });
