import { appStatusSelector } from '~/app/appStatus/appStatusReducer';
import { ExternalService } from '~/app/appStatus/ExternalService';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { useSelectorWithParams } from './useSelectorWithParams';

/** Whether accounts in other banks can be shown. */
export const usePSD2Available = () => {
  const isServiceAvailable = useSelectorWithParams(
    appStatusSelector.serviceAvailable,
    ExternalService.PSD2,
  );
  const isFeatureEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PSD2);
  return isServiceAvailable && isFeatureEnabled;
};
