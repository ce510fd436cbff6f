import { compilePaymentAccessibilityPanelNavigationButton } from '~/content/labels/labelTemplates';
import { useAccessibilityPanelNavigationLabelShared } from '~/ui/scenes/payments/shared/useAccessibilityPanelNavigationLabelShared';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import { PaymentDKGiroPanels } from './giroPanels';

export const useAccessibilityPanelNavigationLabelDKGiro = () => {
  const labels = usePaymentLabels();
  const names: Readonly<Record<string, string>> = {
    [PaymentDKGiroPanels.RECEIVER]: labels.giroReceiver,
    [PaymentDKGiroPanels.INFO]: labels.giroInformationHeader,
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
