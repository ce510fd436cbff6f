import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentAgreementReturn } from '~/api/types/investmentAgreements';
import { assertExists } from '~/base/assertExists';

type Payload = { readonly investmentAgreementId: string };

export const investmentAgreementReturnsQueryCategory = 'investmentAgreementReturns';

export const getInvestmentAgreementReturnsQueryKey = (payload?: Payload): QueryKey => [
  investmentAgreementReturnsQueryCategory,
  payload,
];

export const getInvestmentAgreementReturnsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getInvestmentAgreementReturnsQueryKey(payload),
  queryFn: () => api.listInvestmentAgreementReturns(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** What an investment agreement costs, and what each of its holdings has earned this year. */
export const useInvestmentAgreementReturns = (
  payload?: Payload,
  options?: QueryAccessorOptions<readonly InvestmentAgreementReturn[]>,
) => useQuery({ ...getInvestmentAgreementReturnsQueryOptions(useApi(), payload), ...options });
