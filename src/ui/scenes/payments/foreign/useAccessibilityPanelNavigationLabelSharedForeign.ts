import { compilePaymentAccessibilityPanelNavigationButton } from '~/content/labels/labelTemplates';
import { useAccessibilityPanelNavigationLabelShared } from '~/ui/scenes/payments/internal/useAccessibilityPanelNavigationLabelShared';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentSharedForeignPanels } from './foreignPanels';

const { BANK_INFO, RECIPIENT_INFO } = PaymentSharedForeignPanels;

/** What a screen reader says of the headers that lead to the panels of a transfer abroad. */
export const useAccessibilityPanelNavigationLabelSharedForeign = () => {
  const labels = usePaymentLabels();
  const names: Readonly<Record<string, string>> = {
    [BANK_INFO]: labels.panelHeaderForeignBankInfo,
    [RECIPIENT_INFO]: labels.panelHeaderForeignRecipientInfo,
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
