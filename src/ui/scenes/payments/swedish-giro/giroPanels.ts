import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getSmallHeaderHeight,
  getStandardHeaderHeight,
  NEXTUP_HEADER_HEIGHT,
  PanelHeaderSize,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { getPaymentSharedPanelAccountFromConfig } from '~/ui/scenes/payments/account-from/getPaymentSharedPanelAccountFromConfig';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import type { FieldsSupportEntry } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';
import { PaymentGiroPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

export const PaymentSEGiroPanels = PaymentGiroPanels;
const { MAIN, ACCOUNT_FROM, RECEIVER, INFO, APPROVE } = PaymentSEGiroPanels;

export const fieldsSupportListSEGiro: readonly FieldsSupportEntry[] = [
  { panelKey: MAIN, fields: ['amount'] },
  { panelKey: ACCOUNT_FROM, fields: ['accountFrom'] },
  { panelKey: RECEIVER, fields: ['giroType', 'giroNumber'] },
  { panelKey: INFO, fields: ['advisText', 'oCR'] },
  { panelKey: APPROVE, fields: ['transferDate', 'transactionNoteSender'] },
];

export const usePanelsSEGiroConfigs = (): PanelConfiguration[] => {
  const insets = useSafeAreaInsets();
  const nextupHeight = NEXTUP_HEADER_HEIGHT + insets.bottom;
  return [
    getPaymentSharedPanelMainConfig(insets),
    getPaymentSharedPanelAccountFromConfig(PanelHeaderSize.SMALL),
    { key: RECEIVER, headerHeight: getSmallHeaderHeight(3), nextupHeight },
    { key: INFO, headerHeight: getStandardHeaderHeight(3), nextupHeight },
    getPaymentSharedDomesticPanelApproveConfig(insets),
  ];
};
