import { Country } from '~/api/types/Country';
import { SegmentType } from '~/api/types/SegmentType';
import { useSegment } from '~/app/accountHolders/useSegment';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { useFirebaseConfigured } from '~/app/helpers/useFirebaseConfigured';
import { usePSD2Available } from '~/app/helpers/usePSD2Available';
import { useIntl } from '~/content/formatting/useIntl';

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
