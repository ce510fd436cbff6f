import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { usePSD2Available } from '~/app/helpers/usePSD2Available';
import { useModuleDescriptors } from '~/ui/scenes/home/modules/frame/useModuleDescriptor';
import { getDashboardModules } from './getDashboardModules';

export const useDashboardModules = () => {
  const hasCards = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENT_CARDS);
  const hasCardWidget = useSitecoreFeatureFlag(SitecoreFeatureFlagName.DASHBOARD_CARD_WIDGET);
  return getDashboardModules({
    isCurrencyConverterEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.CURRENCY_CONVERTER),
    isContactEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.CONTACT),
    isPsd2Available: usePSD2Available(),
    isCardWidgetEnabled: hasCards && hasCardWidget,
    describedTypes: useModuleDescriptors().map(({ type }) => type),
  });
};
