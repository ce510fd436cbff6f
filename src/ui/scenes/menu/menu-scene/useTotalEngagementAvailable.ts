import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';

/** Whether there is anything to add up. */
export const useTotalEngagementAvailable = () =>
  [
    useSitecoreFeatureFlag(SitecoreFeatureFlagName.DATA_LOADER_CARD),
    useSitecoreFeatureFlag(SitecoreFeatureFlagName.DATA_LOADER_LIFE_INSURANCE),
    useSitecoreFeatureFlag(SitecoreFeatureFlagName.DATA_LOADER_LOAN),
    useSitecoreFeatureFlag(SitecoreFeatureFlagName.DATA_LOADER_MORTGAGE),
    useSitecoreFeatureFlag(SitecoreFeatureFlagName.DATA_LOADER_OTHER_INSURANCE),
    useSitecoreFeatureFlag(SitecoreFeatureFlagName.DATA_LOADER_SECURITIES),
  ].some(Boolean);
