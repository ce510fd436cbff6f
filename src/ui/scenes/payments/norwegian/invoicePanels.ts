import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import { getStandardHeaderHeight } from '~/ui/components/stack-panels/panelHeaderHeights';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import type { PanelProgress } from '~/ui/scenes/payments/frame/useOpenInitialPanel';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

export const PaymentNOEFakturaPanels = PaymentSharedPanels;
const { ACCOUNT_FROM } = PaymentNOEFakturaPanels;

/** The account and the invoice. */
const HEADER_LINES = 5;

export const usePanelsNOEFakturaConfigs = (): PanelConfiguration[] => {
  const insets = useSafeAreaInsets();
  return [
    getPaymentSharedPanelMainConfig(insets),
    {
      key: ACCOUNT_FROM,
      headerHeight: getStandardHeaderHeight(HEADER_LINES),
      nextupHeight: 0,
    },
    getPaymentSharedDomesticPanelApproveConfig(insets),
  ];
};

export const eFakturaProgress = {
  [ACCOUNT_FROM]: (): PanelProgress => ({ currentIndex: 2, completedIndex: 2 }),
};
