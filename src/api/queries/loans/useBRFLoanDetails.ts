import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { BrfLoanDetails } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly loanId: string };

export const brfLoanDetailsQueryCategory = 'BRFLoanDetails';

export const getBRFLoanDetailsQueryKey = (payload?: Payload): QueryKey => [
  brfLoanDetailsQueryCategory,
  payload,
];

export const brfQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getBRFLoanDetailsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload to exist in BRFLoanDetails query');
    return api.getBRFLoanDetails(payload);
  },
  enabled: Boolean(payload),
});

export const useBRFLoanDetails = (
  payload?: Payload,
  options?: QueryAccessorOptions<BrfLoanDetails>,
) => useQuery({ ...brfQueryOptions(useApi(), payload), ...options });
