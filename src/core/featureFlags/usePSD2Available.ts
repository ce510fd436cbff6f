/*
 * Combines the state of the external service with the bank's own feature flag; both have to be on.
 */
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { ExternalService } from '~/core/appStatus/ExternalService';
import { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from './useSitecoreFeatureFlag';

/** Whether accounts in other banks can be shown. */
export const usePSD2Available = () => {
  const isServiceAvailable = useSelectorWithParams(
    appStatusSelector.serviceAvailable,
    ExternalService.PSD2,
  );
  const isFeatureEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PSD2);
  // Joined only here, so that both hooks run on each render, whatever the first one says.
  return isServiceAvailable && isFeatureEnabled;
};
