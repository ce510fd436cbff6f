import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentNewsItem, ListInvestmentNewsPayload } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const investmentNewsQueryCategory = 'investmentNews';

export const getInvestmentNewsQueryKey = (payload?: ListInvestmentNewsPayload): QueryKey => [
  investmentNewsQueryCategory,
  payload,
];

/** Headlines about securities. */
export const useInvestmentNews = <Data = readonly InvestmentNewsItem[]>(
  payload?: ListInvestmentNewsPayload,
  options?: QueryAccessorOptions<readonly InvestmentNewsItem[], Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getInvestmentNewsQueryKey(payload),
    queryFn: () =>
      api.listInvestmentNews(
        assertExists(payload, 'Expected payload to exist in investmentNews query'),
      ),
    enabled: Boolean(payload),
    ...options,
  });
};
