import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  onlyPaymentTabsWithFeatureEnabled,
  type PaymentTypeTab,
} from '~/ui/scenes/payments/tabs/paymentTypeTabs';

export const usePaymentTypeTabsSE = () => {
  const labels = usePaymentLabels();
  const tabs: PaymentTypeTab[] = [
    {
      label: labels.tabTransferTypeSEGiro,
      paymentTransferType: PaymentTransferType.PAYMENT_SLIP,
      featureEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_GIRO_SE),
    },
    {
      label: labels.tabTransferTypeDomestic,
      paymentTransferType: PaymentTransferType.DOMESTIC,
      featureEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_TRANSFER),
    },
    {
      label: labels.tabTransferTypeForeign,
      paymentTransferType: PaymentTransferType.FOREIGN,
      featureEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_ABROAD),
    },
  ];
  return onlyPaymentTabsWithFeatureEnabled(tabs);
};
