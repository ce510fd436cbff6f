import { Country } from '~/api/types/Country';
import { SegmentType } from '~/api/types/SegmentType';
import { useFirebaseConfigured } from '~/base/config/useFirebaseConfigured';
import { useIntl } from '~/content/formatting/useIntl';
import { useSegment } from '~/core/accountHolders/useSegment';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { usePSD2Available } from '~/core/featureFlags/usePSD2Available';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';

const useAvoidOverdraftAvailable = (segment?: SegmentType) => {
  const isForPrivate = useSitecoreFeatureFlag(SitecoreFeatureFlagName.AVOID_OVERDRAFTS);
  const isForBusiness = useSitecoreFeatureFlag(SitecoreFeatureFlagName.AVOID_OVERDRAFTS_BUSINESS);
  return (
    (isForPrivate && segment === SegmentType.PRIVATE) ||
    (isForBusiness && segment === SegmentType.BUSINESS)
  );
};

/** Which services this customer can sign up for or manage, and whether there is any. */
export const useProductAndServicesAvailable = () => {
  const segment = useSegment();
  const { country } = useIntl();
  const isPushConfigured = useFirebaseConfigured();
  const canSubscribe = useSitecoreFeatureFlag(SitecoreFeatureFlagName.MESSAGE_SUBSCRIPTION);
  const canManageBankId = useSitecoreFeatureFlag(SitecoreFeatureFlagName.BANK_ID_ADMINITRATION);
  const services = {
    isPSD2Available: usePSD2Available(),
    isPushNotificationAvailable: isPushConfigured && canSubscribe,
    isAvoidOverdraftAvailable: useAvoidOverdraftAvailable(segment),
    isPSKInsuranceEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PSK_INSURANCE),
    isBankshopFeatureFlagEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.BANK_SHOP),
    isBankIdSEEnbaled: canManageBankId && segment === SegmentType.PRIVATE && country === Country.SE,
  };
  return { ...services, productAndServicesEnabled: Object.values(services).some(Boolean) };
};
