import { keepPreviousData } from '@tanstack/react-query';
import { useInvestmentAgreementValueOverTime } from '~/api/queries/investment/useInvestmentAgreementValueOverTime';
import { useSelector } from '~/base/appStoreHooks';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { localeSelector } from '~/content/locale/localeReducer';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { useHistoryPeriod } from '../../shared/charts/timeSpans';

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
  const { labels } = useLabelProvider<'noInvestmentAgreementHistoryDataLabel'>(
    SceneType.INVESTMENT_OVERVIEW,
  );
  const { genericErrorTitle } = getFallbackErrorLabels(useSelector(localeSelector.locale));
  return {
    history: data,
    /** In the place of the chart. */
    emptyText: error ? genericErrorTitle : labels.noInvestmentAgreementHistoryDataLabel,
    isLoading,
    isFetching,
  };
};
