import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentAgreement } from '~/api/types/investmentAgreements';
import { assertExists } from '~/base/assertExists';

export const investmentAgreementsQueryCategory = 'investmentAgreements';

export const getInvestmentAgreementsQueryKey = (payload?: {
  readonly agreements: readonly string[];
}): QueryKey => [investmentAgreementsQueryCategory, payload];

export const getInvestmentAgreementsQueryOptions = (
  api: VyxApi,
  payload?: { readonly agreements: readonly string[] },
) => ({
  queryKey: getInvestmentAgreementsQueryKey(payload),
  queryFn: () => api.listInvestmentAgreements(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** Agreements by which the bank invests for the customer. */
export const useInvestmentAgreements = <Data = readonly InvestmentAgreement[]>(
  payload?: { readonly agreements: readonly string[] },
  options?: QueryAccessorOptions<readonly InvestmentAgreement[], Data>,
) => useQuery({ ...getInvestmentAgreementsQueryOptions(useApi(), payload), ...options });
