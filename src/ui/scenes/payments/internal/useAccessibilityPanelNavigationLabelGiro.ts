import { compilePaymentAccessibilityPanelNavigationButton } from '~/content/labels/labelTemplates';
import { PaymentGiroPanels } from '../shared/PaymentSharedPanels';
import { useAccessibilityPanelNavigationLabelShared } from './useAccessibilityPanelNavigationLabelShared';
import { usePaymentLabels } from './usePaymentLabels';

/** What a screen reader says of the headers of a payment slip; countries name its details differently. */
export const useAccessibilityPanelNavigationLabelGiro = (infoPanelName: string) => {
  const { accessibilityPanelNavigationButton, giroReceiver } = usePaymentLabels();
  const names: Readonly<Record<string, string>> = {
    [PaymentGiroPanels.RECEIVER]: giroReceiver,
    [PaymentGiroPanels.INFO]: infoPanelName,
  };
  return useAccessibilityPanelNavigationLabelShared((panelKey) => {
    const panel = names[panelKey];
    return (
      panel &&
      compilePaymentAccessibilityPanelNavigationButton(accessibilityPanelNavigationButton, {
        panel,
      })
    );
  });
};
