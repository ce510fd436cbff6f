import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { usePrefetchCommunicationData } from '~/ui/scenes/communication/shared/usePrefetchCommunicationData';

/** Asks for what the tiles lead to. */
export const usePrefetchActionCenterData = () => {
  const hasMessages = useSitecoreFeatureFlag(SitecoreFeatureFlagName.COMMUNICATION);
  const prefetchCommunicationData = usePrefetchCommunicationData();
  return () => {
    if (hasMessages) {
      prefetchCommunicationData();
    }
  };
};
