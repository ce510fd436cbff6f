import type { PagingValue } from '~/api/dormant/requests/TransactionSagaActions';
import type { QueryTinkTransactionsResponse } from '~/api/types/tink';

export const expectTarnPagingScrollKey = (value?: PagingValue): string | undefined => {
  if (value === undefined || typeof value === 'string') {
    return value;
  }
  throw new Error(`Unexpected TArn scroll key value: ${value}`);
};

export const expectTinkPagingOffset = (value?: PagingValue): number | undefined => {
  if (value === undefined || typeof value === 'number') {
    return value;
  }
  throw new Error(`Unexpected Tink offset value: ${value}`);
};

export const calculateNextTinkPagingOffset = ({
  query,
  results,
}: QueryTinkTransactionsResponse): number | undefined =>
  query.offset === undefined || query.offset === null
    ? undefined
    : query.offset + (results?.length ?? 0);
