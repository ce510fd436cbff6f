import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { DlrLoan, ListLoansPayload } from '~/api/types/mortgageLoans';
import { assertIsDefined } from '~/base/errors/errors';

export const dlrLoansQueryCategory = 'dlrLoans';

export const getDlrLoansQueryKey = (payload?: ListLoansPayload): QueryKey => [
  dlrLoansQueryCategory,
  payload,
];

export const getDlrLoansQueryOptions = (api: VyxApi, payload?: ListLoansPayload) => ({
  queryKey: getDlrLoansQueryKey(payload),
  queryFn: async () => {
    assertIsDefined(payload, 'Expected payload');
    return api.listDlrLoans(payload);
  },
  enabled: Boolean(payload),
});

export const useDlrLoans = (
  payload?: ListLoansPayload,
  options?: QueryAccessorOptions<readonly DlrLoan[]>,
) => useQuery({ ...getDlrLoansQueryOptions(useApi(), payload), ...options });
