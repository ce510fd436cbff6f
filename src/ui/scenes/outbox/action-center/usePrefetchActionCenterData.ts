import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import { getPaymentItemsQueryOptions } from '~/api/queries/outbox/usePaymentItems';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { usePrefetchCommunicationData } from '~/ui/scenes/communication/shared/usePrefetchCommunicationData';

/** Asks for what the tiles lead to, and how much there is. */
export const usePrefetchActionCenterData = () => {
  const api = useApi();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const hasMessages = useSitecoreFeatureFlag(SitecoreFeatureFlagName.COMMUNICATION);
  const prefetchCommunicationData = usePrefetchCommunicationData();
  return () => {
    if (hasMessages) {
      prefetchCommunicationData();
    }
    void queryClient.prefetchQuery({
      ...getPaymentItemsQueryOptions(api, { agreements }),
      staleTime: 0,
    });
    void queryClient.invalidateQueries({ queryKey: [notificationsCountQueryCategory] });
  };
};
