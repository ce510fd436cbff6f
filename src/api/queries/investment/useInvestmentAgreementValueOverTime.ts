import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentAgreementValueOverTime } from '~/api/types/investmentAgreements';
import type { HistoryPeriod } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';
import { type WithMarketValues, withMarketValues } from './withMarketValues';

type Payload = HistoryPeriod & { readonly investmentAgreementId: string };

export const investmentAgreementValueOverTimeQueryCategory = 'investmentAgreementValueOverTime';

export const getInvestmentAgreementValueOverTimeQueryKey = (payload?: Payload): QueryKey => [
  investmentAgreementValueOverTimeQueryCategory,
  payload,
];

export const getInvestmentAgreementValueOverTimeQueryOptions = (
  api: VyxApi,
  payload?: Payload,
) => ({
  queryKey: getInvestmentAgreementValueOverTimeQueryKey(payload),
  queryFn: () => api.getInvestmentAgreementValueOverTime(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
  select: withMarketValues<InvestmentAgreementValueOverTime>,
});

/** What an investment agreement was worth, the oldest value first. */
export const useInvestmentAgreementValueOverTime = (
  payload?: Payload,
  options?: QueryAccessorOptions<
    InvestmentAgreementValueOverTime,
    WithMarketValues<InvestmentAgreementValueOverTime>
  >,
) =>
  useQuery({
    ...getInvestmentAgreementValueOverTimeQueryOptions(useApi(), payload),
    ...options,
  });
