import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getSmallHeaderHeight,
  NEXTUP_HEADER_HEIGHT,
  PanelHeaderSize,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { getPaymentSharedPanelAccountFromConfig } from '~/ui/scenes/payments/account-from/getPaymentSharedPanelAccountFromConfig';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import type { PanelProgress } from '~/ui/scenes/payments/frame/useOpenInitialPanel';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import type { FieldsSupportEntry } from '~/ui/scenes/payments/shared/PaymentStackProps';

export const PaymentDKGiroPanels = {
  ...PaymentSharedPanels,
  RECEIVER: 'Receiver',
  INFO: 'Info',
} as const;

const { MAIN, ACCOUNT_FROM, RECEIVER, INFO, APPROVE } = PaymentDKGiroPanels;

export const fieldsSupportListDKGiro: readonly FieldsSupportEntry[] = [
  { panelKey: MAIN, fields: ['amount'] },
  { panelKey: ACCOUNT_FROM, fields: ['accountFrom'] },
  { panelKey: RECEIVER, fields: ['giroType', 'creditor'] },
  { panelKey: INFO, fields: ['giroDkName', 'giroDkAddressLine1'] },
  { panelKey: APPROVE, fields: ['transferDate', 'giroDkNoteReceiver', 'giroDkNoteSender'] },
];

/** Slips that say who pays have a panel more. */
export const usePanelsDKGiroConfigs = (
  hasInfoPanel: boolean,
  infoRowCount: number,
): PanelConfiguration[] => {
  const insets = useSafeAreaInsets();
  const nextupHeight = NEXTUP_HEADER_HEIGHT + insets.bottom;
  return [
    getPaymentSharedPanelMainConfig(insets),
    getPaymentSharedPanelAccountFromConfig(PanelHeaderSize.SMALL),
    { key: RECEIVER, headerHeight: getSmallHeaderHeight(3), nextupHeight },
    ...(hasInfoPanel
      ? [{ key: INFO, headerHeight: getSmallHeaderHeight(infoRowCount), nextupHeight }]
      : []),
    getPaymentSharedDomesticPanelApproveConfig(insets),
  ];
};

export const getGiroProgress = (payload: PaymentPayload | undefined) => ({
  [ACCOUNT_FROM]: ({ completedIndex }: PanelProgress) =>
    completedIndex > 1
      ? { currentIndex: completedIndex, completedIndex }
      : { currentIndex: 2, completedIndex: payload?.values ? 2 : 1 },
  /** Who pays, or the approval. */
  [RECEIVER]: () => ({ currentIndex: 3, completedIndex: 3 }),
});
