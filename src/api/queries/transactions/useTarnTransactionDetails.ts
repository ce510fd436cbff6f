import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { TransactionDetail } from '~/api/types/transactions';
import { assertIsDefined } from '~/base/errors/errors';

export const tarnTransactionDetailsQueryCategory = 'tarnTransactionDetails';

export const getTarnTransactionDetailsQueryKey = (transactionCombinedKey: string): QueryKey => [
  tarnTransactionDetailsQueryCategory,
  transactionCombinedKey,
];

export const useTarnTransactionDetails = (
  transactionCombinedKey: string,
  options?: QueryAccessorOptions<TransactionDetail>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getTarnTransactionDetailsQueryKey(transactionCombinedKey),
    queryFn: async () => {
      const details = await api.getTransactionDetails(transactionCombinedKey);
      assertIsDefined(details.commonData, 'Expected the transaction to have common data');
      return details;
    },
    ...options,
  });
};
