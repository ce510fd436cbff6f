import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { SaxoInvestmentAgreement } from '~/api/types/investmentAgreements';
import { assertExists } from '~/base/assertExists';

export const saxoInvestmentAgreementsQueryCategory = 'saxoInvestmentAgreements';

export const getSaxoInvestmentAgreementsQueryKey = (payload?: {
  readonly agreements: readonly string[];
}): QueryKey => [saxoInvestmentAgreementsQueryCategory, payload];

export const getSaxoInvestmentAgreementsQueryOptions = (
  api: VyxApi,
  payload?: { readonly agreements: readonly string[] },
) => ({
  queryKey: getSaxoInvestmentAgreementsQueryKey(payload),
  queryFn: () => api.listSaxoInvestmentAgreements(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload?.agreements.length),
});

/** The customer at the trading platform, by risk profile. */
export const useSaxoInvestmentAgreements = <Data = readonly SaxoInvestmentAgreement[]>(
  payload?: { readonly agreements: readonly string[] },
  options?: QueryAccessorOptions<readonly SaxoInvestmentAgreement[], Data>,
) => useQuery({ ...getSaxoInvestmentAgreementsQueryOptions(useApi(), payload), ...options });
