import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentAgreementSecurityValueOverTime } from '~/api/types/investmentAgreements';
import type { HistoryPeriod } from '~/api/types/securities';
import { assertExists } from '~/base/assertExists';
import { type WithMarketValues, withMarketValues } from './withMarketValues';

type Payload = HistoryPeriod & { readonly securityId: string };

export const investmentAgreementSecurityValueOverTimeQueryCategory =
  'investmentAgreementSecurityValueOverTime';

export const getInvestmentAgreementSecurityValueOverTimeQueryKey = (
  payload?: Payload,
): QueryKey => [investmentAgreementSecurityValueOverTimeQueryCategory, payload];

export const getInvestmentAgreementSecurityValueOverTimeQueryOptions = (
  api: VyxApi,
  payload?: Payload,
) => ({
  queryKey: getInvestmentAgreementSecurityValueOverTimeQueryKey(payload),
  queryFn: () =>
    api.getInvestmentAgreementSecurityValueOverTime(assertExists(payload, 'Expected payload')),
  enabled: Boolean(payload),
  select: withMarketValues<InvestmentAgreementSecurityValueOverTime>,
});

/** What a holding of an investment agreement was worth, the oldest value first. */
export const useInvestmentAgreementSecurityValueOverTime = (
  payload?: Payload,
  options?: QueryAccessorOptions<
    InvestmentAgreementSecurityValueOverTime,
    WithMarketValues<InvestmentAgreementSecurityValueOverTime>
  >,
) =>
  useQuery({
    ...getInvestmentAgreementSecurityValueOverTimeQueryOptions(useApi(), payload),
    ...options,
  });
