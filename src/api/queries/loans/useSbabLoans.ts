import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListLoansPayload, SbabLoan } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

export const sbabLoansQueryCategory = 'sbabLoans';

export const getSbabLoansQueryKey = (payload?: ListLoansPayload): QueryKey => [
  sbabLoansQueryCategory,
  payload,
];

const getSbabLoansQueryOptions = (api: VyxApi, payload?: ListLoansPayload) => ({
  queryKey: getSbabLoansQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload to exist in sbabLoans query');
    return api.listSbabLoans(payload);
  },
  enabled: Boolean(payload?.agreements.length),
});

export const useSbabLoans = (
  payload?: ListLoansPayload,
  options?: QueryAccessorOptions<readonly SbabLoan[]>,
) => useQuery({ ...getSbabLoansQueryOptions(useApi(), payload), ...options });
