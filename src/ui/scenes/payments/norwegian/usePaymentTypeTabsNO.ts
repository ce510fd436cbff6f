import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  onlyPaymentTabsWithFeatureEnabled,
  type PaymentTypeTab,
} from '~/ui/scenes/payments/tabs/paymentTypeTabs';

export const usePaymentTypeTabsNO = () => {
  const labels = usePaymentLabels();
  const tabs: PaymentTypeTab[] = [
    {
      label: labels.tabTransferTypeNOInternal,
      paymentTransferType: PaymentTransferType.INTERNAL_NO,
      featureEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_INTERNAL_TRANSFER),
    },
    {
      label: labels.tabTransferTypeNOExternal,
      paymentTransferType: PaymentTransferType.EXTERNAL_NO,
      featureEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_TRANSFER_NO),
    },
    {
      label: labels.tabTransferTypeForeign,
      paymentTransferType: PaymentTransferType.FOREIGN,
      featureEnabled: useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_ABROAD),
    },
  ];
  return onlyPaymentTabsWithFeatureEnabled(tabs);
};
