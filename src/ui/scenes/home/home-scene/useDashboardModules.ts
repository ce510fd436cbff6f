import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { usePSD2Available } from '~/core/featureFlags/usePSD2Available';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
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
