import { keepPreviousData } from '@tanstack/react-query';
import { useInvestmentAgreementValueOverTime } from '~/api/queries/investment/useInvestmentAgreementValueOverTime';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { useHistoryPeriod } from './timeSpans';

type Options = { investmentAgreementId: string; timeSpanSelected: TimeSpan };

/** What an agreement was worth; the values shown stay until those of another time span are there. */
export const useInvestmentAgreementHistory = ({
  investmentAgreementId,
  timeSpanSelected,
}: Options) => {
  const period = useHistoryPeriod(timeSpanSelected);
  const { data, error, isLoading, isFetching } = useInvestmentAgreementValueOverTime(
    { investmentAgreementId, ...period },
    { placeholderData: keepPreviousData },
  );
  useErrorHandler(error, SUPPRESS_ERROR_CONFIG);
  return { history: data, isLoading, isFetching };
};
