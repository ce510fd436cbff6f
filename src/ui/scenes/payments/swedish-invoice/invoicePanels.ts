import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getStandardHeaderHeight,
  NEXTUP_HEADER_HEIGHT,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import type { PanelProgress } from '~/ui/scenes/payments/frame/useOpenInitialPanel';
import type { FieldsSupportEntry } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

export const PaymentSEEFakturaPanels = { ...PaymentSharedPanels, INFO: 'Info' } as const;
const { MAIN, ACCOUNT_FROM, INFO, APPROVE } = PaymentSEEFakturaPanels;

export const fieldsSupportListSEEFaktura: readonly FieldsSupportEntry[] = [
  { panelKey: MAIN, fields: ['amount'] },
  { panelKey: ACCOUNT_FROM, fields: ['accountFrom'] },
  { panelKey: INFO, fields: ['advisText'] },
  { panelKey: APPROVE, fields: ['transferDate', 'transactionNoteSender'] },
];

const ACCOUNT_ROWS = 3;

/** An invoice without a reference has a message, which is shown before the approval. */
export const usePanelsSEEfakturaConfigs = (
  payload: PaymentPayload | undefined,
  extraRows: number,
): PanelConfiguration[] => {
  const insets = useSafeAreaInsets();
  return [
    getPaymentSharedPanelMainConfig(insets),
    {
      key: ACCOUNT_FROM,
      headerHeight: getStandardHeaderHeight(ACCOUNT_ROWS + extraRows),
      nextupHeight: 0,
    },
    ...(payload?.values?.oCR
      ? []
      : [
          {
            key: INFO,
            headerHeight: getStandardHeaderHeight(3),
            nextupHeight: NEXTUP_HEADER_HEIGHT + insets.bottom,
          },
        ]),
    getPaymentSharedDomesticPanelApproveConfig(insets),
  ];
};

/** With a reference, the account is all that has to be chosen. */
export const eFakturaProgress = {
  [ACCOUNT_FROM]: ({ completedIndex }: PanelProgress) =>
    completedIndex > 1
      ? { currentIndex: completedIndex, completedIndex }
      : { currentIndex: 2, completedIndex: 2 },
  [INFO]: () => ({ currentIndex: 3, completedIndex: 3 }),
};
