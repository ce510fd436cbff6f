import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { BrfLoan, ListLoansPayload } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

export const BRFLoansQueryCategory = 'BRFLoans';

export const getBRFLoansQueryKey = (payload?: ListLoansPayload): QueryKey => [
  BRFLoansQueryCategory,
  payload,
];

export const getBRFLoansQueryOptions = (api: VyxApi, payload?: ListLoansPayload) => ({
  queryKey: getBRFLoansQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.listBRFLoans(payload);
  },
  enabled: Boolean(payload),
});

export const useBRFLoans = (
  payload?: ListLoansPayload,
  options?: QueryAccessorOptions<readonly BrfLoan[]>,
) => useQuery({ ...getBRFLoansQueryOptions(useApi(), payload), ...options });
