import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListLoansPayload, MortgageLoan } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

export const listMortgageLoansQueryCategory = 'listMortgageLoans';

export const getListMortgageLoansQueryKey = (payload?: ListLoansPayload): QueryKey => [
  listMortgageLoansQueryCategory,
  payload,
];

export const getListMortgageLoansQueryOptions = (api: VyxApi, payload?: ListLoansPayload) => ({
  queryKey: getListMortgageLoansQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.listMortgageLoans(payload);
  },
  enabled: Boolean(payload),
});

export const useListMortgageLoans = (
  payload?: ListLoansPayload,
  options?: QueryAccessorOptions<readonly MortgageLoan[]>,
) => useQuery({ ...getListMortgageLoansQueryOptions(useApi(), payload), ...options });
