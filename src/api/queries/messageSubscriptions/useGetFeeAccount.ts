import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { FeeAccount } from '~/api/types/messageSubscriptions';

export const getFeeAccountQueryCategory = 'getFeeAccount';

export const getGetFeeAccountQueryKey = (): QueryKey => [getFeeAccountQueryCategory];

/** The account that pays for the bank's messages, if there is one. */
export const useGetFeeAccount = (options?: QueryAccessorOptions<FeeAccount>) => {
  const api = useApi();
  return useQuery({
    queryKey: getGetFeeAccountQueryKey(),
    queryFn: () => api.getFeeAccount(),
    ...options,
  });
};
