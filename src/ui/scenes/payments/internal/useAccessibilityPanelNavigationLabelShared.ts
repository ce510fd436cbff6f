import { compilePaymentAccessibilityPanelNavigationButton } from '~/content/labels/labelTemplates';
import { PaymentSharedDomesticPanels } from '../shared/PaymentSharedPanels';
import { type PaymentLabels, usePaymentLabels } from './usePaymentLabels';

const panelNames: Record<string, keyof PaymentLabels & `${'panel' | 'account'}${string}`> = {
  [PaymentSharedDomesticPanels.MAIN]: 'panelHeaderSharedEnterAmount',
  [PaymentSharedDomesticPanels.ACCOUNT_FROM]: 'accountFrom',
  [PaymentSharedDomesticPanels.ACCOUNT_TO]: 'accountTo',
};

/** What a screen reader says of a header that leads to a panel; a form can name its own panels. */
export const useAccessibilityPanelNavigationLabelShared = (
  getOwnLabel?: (panelKey: string) => string | undefined,
) => {
  const labels = usePaymentLabels();

  return (panelKey: string) => {
    const name = panelNames[panelKey];
    const sharedLabel = name
      ? compilePaymentAccessibilityPanelNavigationButton(
          labels.accessibilityPanelNavigationButton,
          { panel: labels[name] },
        )
      : '';
    return getOwnLabel?.(panelKey) || sharedLabel;
  };
};
