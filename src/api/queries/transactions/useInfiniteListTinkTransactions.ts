import { type QueryKey, useInfiniteQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { DateString } from '~/api/types/dates';
import { TinkQuerySort } from '~/api/types/tink';
import { convertRawTinkTransactionToTinkTransaction } from './convertRawTinkTransactionToTinkTransaction';
import { convertVyxSearchArgumentsToTink } from './convertVyxSearchArgumentsToTink';
import { calculateNextTinkPagingOffset } from './paging';

type Parameters = {
  /** Of the account. */
  readonly id: string;
  readonly limit: number;
  readonly fromDate?: DateString;
  readonly toDate?: DateString;
};

export const listTinkTransactionsQueryCategory = 'listTinkTransactions';

export const listTinkTransactionsQueryKey = (parameters: Parameters): QueryKey => [
  listTinkTransactionsQueryCategory,
  parameters,
];

/** The transactions of an account at another bank, page by page. */
export const useInfiniteListTinkTransactions = (parameters: Parameters) => {
  const { id, limit, fromDate, toDate } = parameters;
  const api = useApi();
  return useInfiniteQuery({
    queryKey: listTinkTransactionsQueryKey(parameters),
    queryFn: async ({ pageParam: offset }) => {
      const response = await api.queryTinkTransactions({
        accounts: [id],
        sort: TinkQuerySort.DATE,
        limit,
        offset,
        ...((fromDate || toDate) && convertVyxSearchArgumentsToTink({ fromDate, toDate })),
      });
      return {
        transactions: (response.results ?? []).map(({ transaction }) =>
          convertRawTinkTransactionToTinkTransaction(transaction),
        ),
        nextOffset: calculateNextTinkPagingOffset(response),
      };
    },
    initialPageParam: undefined as number | undefined,
    // An empty page, or one that was read before, would lead to itself for ever.
    getNextPageParam: ({ nextOffset = 0 }, _pages, offset = 0) =>
      nextOffset > offset ? nextOffset : undefined,
  });
};
