import { keepPreviousData } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { useTradeInformation } from '~/api/queries/custody/useTradeInformation';
import { useSecurityDetails } from '~/api/queries/investment/useSecurityDetails';
import { useSecurityHistory } from '~/api/queries/investment/useSecurityHistory';
import { TradeInformationPermission } from '~/api/types/custody';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { useHistoryPeriod } from '~/ui/scenes/investment/shared/charts/timeSpans';

/** A security, its history, and whether any of the customer's custody accounts can trade it. */
export const useSecurityData = (securityCombinedKey: string, timeSpan: TimeSpan) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const details = useSecurityDetails({ securityCombinedKey });
  const trading = useTradeInformation({ securityCombinedKey, agreements });
  const period = useHistoryPeriod(timeSpan);
  const history = useSecurityHistory(
    { securityCombinedKey, ...period },
    { placeholderData: keepPreviousData },
  );
  // A later poll that fails leaves what is shown.
  const detailsError = details.data ? undefined : details.error;
  useErrorHandler(detailsError ?? trading.error, NAVIGATE_BACK_ERROR_CONFIG);
  const isAllowed = (permission: TradeInformationPermission) =>
    Boolean(trading.data?.some(({ permissions }) => permissions?.includes(permission)));
  return {
    securityDetails: details.data,
    history: history.data,
    historyError: history.error,
    isHistoryFetching: history.isFetching,
    isLoading: details.isLoading || trading.isLoading,
    buyPermissions: isAllowed(TradeInformationPermission.BUY),
    sellPermissions: isAllowed(TradeInformationPermission.SELL),
  };
};
