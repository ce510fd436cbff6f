import { keepPreviousData } from '@tanstack/react-query';
import { isInvestmentAgreementReturnOverYear } from '~/api/guards/investmentAgreementReturnGuards';
import { useInvestmentAgreementReturns } from '~/api/queries/investment/useInvestmentAgreementReturns';
import { useInvestmentAgreementSecurityValueOverTime } from '~/api/queries/investment/useInvestmentAgreementSecurityValueOverTime';
import type { InvestmentAgreementReturn } from '~/api/types/investmentAgreements';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { useHistoryPeriod } from '~/ui/scenes/investment/shared/charts/timeSpans';
import type { InvestmentAgreementSecurityDetailsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';

/** What a holding has earned this year. The bank names holdings here, and has no keys for them. */
export const getInvestmentAgreementReturnOverYearByName = (
  returns: readonly InvestmentAgreementReturn[] | undefined,
  holdingName: string,
) => {
  const found = returns?.find(({ name }) => name === holdingName);
  return found && isInvestmentAgreementReturnOverYear(found) ? found : undefined;
};

/** A holding's value over time, and this year's return. */
export const useHoldingData = (
  {
    investmentAgreementSecurity: { id, name },
    investmentAgreementId,
  }: InvestmentAgreementSecurityDetailsPayload,
  timeSpan: TimeSpan,
) => {
  const returns = useInvestmentAgreementReturns({ investmentAgreementId });
  const period = useHistoryPeriod(timeSpan);
  const history = useInvestmentAgreementSecurityValueOverTime(
    { securityId: id, ...period },
    { placeholderData: keepPreviousData, retry: false },
  );
  return {
    securityHistory: history.data?.data,
    historyError: history.error,
    isFetchingSecurityHistory: history.isFetching,
    returnsError: returns.data ? undefined : returns.error,
    returnOverYear: getInvestmentAgreementReturnOverYearByName(returns.data, name),
    isLoading: returns.isLoading,
  };
};
