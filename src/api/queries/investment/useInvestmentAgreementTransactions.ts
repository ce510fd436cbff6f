import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentAgreementTransaction } from '~/api/types/investmentAgreements';
import type { HistoryPeriod } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';

type Payload = HistoryPeriod & { readonly investmentAgreementId: string };

export const investmentAgreementTransactionsQueryCategory = 'investmentAgreementTransactions';

export const getInvestmentAgreementTransactionsQueryKey = (payload?: Payload): QueryKey => [
  investmentAgreementTransactionsQueryCategory,
  payload,
];

export const getInvestmentAgreementTransactionsQueryOptions = (api: VyxApi, payload?: Payload) => ({
  queryKey: getInvestmentAgreementTransactionsQueryKey(payload),
  queryFn: () => api.listInvestmentAgreementTransactions(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
});

/** What the bank bought and sold for an investment agreement. */
export const useInvestmentAgreementTransactions = (
  payload?: Payload,
  options?: QueryAccessorOptions<readonly InvestmentAgreementTransaction[]>,
) => useQuery({ ...getInvestmentAgreementTransactionsQueryOptions(useApi(), payload), ...options });
