import { useIsFocused } from '@react-navigation/native';
import { useMarketHistory } from '~/api/queries/investment/useMarketHistory';
import { useSecuritySearchResults } from '~/api/queries/investment/useSecuritySearchResults';
import type { Market } from '~/api/types/securities';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { useErrorPause } from '~/ui/scenes/investment/internal/useErrorPause';
import { useHistoryPeriod } from '~/ui/scenes/investment/shared/charts/timeSpans';

/** The securities of a market, by name, and the history of its index. */
export const useMarketData = ({ marketCombinedKey }: Market, timeSpan: TimeSpan) => {
  const { isError, errorConfig } = useErrorPause();
  const isFocused = useIsFocused();
  const securities = useSecuritySearchResults(
    { marketCombinedKey },
    { enabled: isFocused && !isError },
  );
  useErrorHandler(isFocused ? securities.error : undefined, errorConfig);
  const period = useHistoryPeriod(timeSpan);
  const history = useMarketHistory({ marketCombinedKey, ...period });
  return {
    securities: [...(securities.data ?? [])].sort((a, b) =>
      (a.securityName ?? '').localeCompare(b.securityName ?? ''),
    ),
    marketHistory: history.data,
    marketHistoryError: history.error,
    marketHistoryFetching: history.isFetching,
    isLoading: isError || (securities.isLoading && history.isLoading),
  };
};
