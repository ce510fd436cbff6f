import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getStandardHeaderHeight,
  NEXTUP_HEADER_HEIGHT,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { getPaymentSharedPanelAccountFromConfig } from '~/ui/scenes/payments/account-from/getPaymentSharedPanelAccountFromConfig';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import type { FilledForm } from '~/ui/scenes/payments/frame/PaymentFormDrawer';
import type { FieldsSupportEntry } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { panelsAreValidUntil } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';
import {
  PaymentGiroPanels,
  PaymentSharedDomesticPanels,
} from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';

export const PaymentNOExternalPanels = {
  ...PaymentSharedDomesticPanels,
  INFO: PaymentGiroPanels.INFO,
} as const;
const { MAIN, ACCOUNT_FROM, ACCOUNT_TO, INFO, APPROVE } = PaymentNOExternalPanels;

export const fieldsSupportListNOExternal: readonly FieldsSupportEntry[] = [
  { panelKey: MAIN, fields: ['amount'] },
  { panelKey: ACCOUNT_FROM, fields: ['accountFrom'] },
  { panelKey: ACCOUNT_TO, fields: ['giroNumberNO'] },
  { panelKey: INFO, fields: ['kid', 'advisText'] },
  {
    panelKey: APPROVE,
    fields: ['transferDate', 'transactionNoteSender', 'moneyTransferPaymentSpeed'],
  },
];

export const usePanelsNOExternalConfigs = (): PanelConfiguration[] => {
  const insets = useSafeAreaInsets();
  const heights = {
    headerHeight: getStandardHeaderHeight(3),
    nextupHeight: NEXTUP_HEADER_HEIGHT + insets.bottom,
  };
  return [
    getPaymentSharedPanelMainConfig(insets),
    getPaymentSharedPanelAccountFromConfig(),
    { key: ACCOUNT_TO, ...heights },
    { key: INFO, ...heights },
    getPaymentSharedDomesticPanelApproveConfig(insets),
  ];
};

type Filled = FilledForm<PaymentNOExternalFormValues>;

export const externalHeaderPressEnabled = {
  [ACCOUNT_TO]: ({ values }: Filled) => Boolean(values.accountFrom),
  [INFO]: ({ errors }: Filled) => panelsAreValidUntil(INFO, fieldsSupportListNOExternal, errors),
  [APPROVE]: ({ errors }: Filled) =>
    panelsAreValidUntil(APPROVE, fieldsSupportListNOExternal, errors),
};
