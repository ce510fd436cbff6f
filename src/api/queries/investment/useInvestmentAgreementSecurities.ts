import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentAgreementSecurity } from '~/api/types/investmentAgreements';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly investmentAgreementId: string };

export const investmentAgreementSecuritiesQueryCategory = 'investmentAgreementSecurities';

export const getInvestmentAgreementSecuritiesQueryKey = (payload?: Payload): QueryKey => [
  investmentAgreementSecuritiesQueryCategory,
  payload,
];

export const getInvestmentAgreementSecuritiesQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getInvestmentAgreementSecuritiesQueryKey(payload),
  queryFn: () => api.listInvestmentAgreementSecurities(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** What an investment agreement holds, and a row of totals. */
export const useInvestmentAgreementSecurities = (
  payload?: Payload,
  options?: QueryAccessorOptions<readonly InvestmentAgreementSecurity[]>,
) => useQuery({ ...getInvestmentAgreementSecuritiesQueryOptions(useApi(), payload), ...options });
