import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { MortgageLoanDetails } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

type Payload = { readonly loanId: string };

export const mortgageLoanDetailsQueryCategory = 'mortgageLoanDetails';

export const getMortgageLoanDetailsQueryKey = (payload?: Payload): QueryKey => [
  mortgageLoanDetailsQueryCategory,
  payload,
];

const getMortgageLoanDetailsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getMortgageLoanDetailsQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload to exist in mortgageLoanDetails query');
    return api.getMortgageLoanDetails(payload);
  },
  enabled: Boolean(payload),
});

export const useMortgageLoanDetails = (
  payload?: Payload,
  options?: QueryAccessorOptions<MortgageLoanDetails>,
) => useQuery({ ...getMortgageLoanDetailsQueryOptions(useApi(), payload), ...options });
