import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentNewsDetails } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

export const investmentNewsDetailsQueryCategory = 'investmentNewsDetails';

export const getInvestmentNewsDetailsQueryKey = (payload?: {
  readonly newsCombinedKey: string;
}): QueryKey => [investmentNewsDetailsQueryCategory, payload];

/** A piece of news with its text. */
export const useInvestmentNewsDetails = <Data = InvestmentNewsDetails>(
  payload?: { readonly newsCombinedKey: string },
  options?: QueryAccessorOptions<InvestmentNewsDetails, Data>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getInvestmentNewsDetailsQueryKey(payload),
    queryFn: () =>
      api.investmentNewsDetails(
        assertExists(payload, 'Expected payload to exist in investmentNewsDetails query'),
      ),
    enabled: Boolean(payload),
    ...options,
  });
};
