import { compilePaymentAccessibilityPanelNavigationButton } from '~/content/labels/labelTemplates';
import { useAccessibilityPanelNavigationLabelShared } from '~/ui/scenes/payments/shared/useAccessibilityPanelNavigationLabelShared';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import { PaymentSEGiroPanels } from './giroPanels';

export const useAccessibilityPanelNavigationLabelSEGiro = () => {
  const labels = usePaymentLabels();
  const names: Readonly<Record<string, string>> = {
    [PaymentSEGiroPanels.RECEIVER]: labels.giroReceiver,
    [PaymentSEGiroPanels.INFO]: labels.panelHeaderSEGiroInfo,
  };
  return useAccessibilityPanelNavigationLabelShared((panelKey) => {
    const panel = names[panelKey];
    return (
      panel &&
      compilePaymentAccessibilityPanelNavigationButton(labels.accessibilityPanelNavigationButton, {
        panel,
      })
    );
  });
};
