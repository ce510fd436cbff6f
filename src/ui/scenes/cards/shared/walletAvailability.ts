import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';

// Whether the bank works with these wallets. What the phone has is another question.

export const useApplePayAvailable = () => useSitecoreFeatureFlag(SitecoreFeatureFlagName.APPLE_PAY);

export const useGooglePayAvailable = () =>
  useSitecoreFeatureFlag(SitecoreFeatureFlagName.GOOGLE_PAY);
