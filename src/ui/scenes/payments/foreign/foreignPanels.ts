import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getSmallHeaderHeight,
  NEXTUP_HEADER_HEIGHT,
  PanelHeaderSize,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { getPaymentSharedPanelAccountFromConfig } from '~/ui/scenes/payments/account-from/getPaymentSharedPanelAccountFromConfig';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import type { FilledForm } from '~/ui/scenes/payments/frame/PaymentFormDrawer';
import type { PanelProgress } from '~/ui/scenes/payments/frame/useOpenInitialPanel';
import { getGiroProgress } from '~/ui/scenes/payments/internal/getGiroProgress';
import type { FieldsSupportEntry } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { panelsAreValidUntil } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentSharedDomesticPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';

export const PaymentSharedForeignPanels = {
  ...PaymentSharedDomesticPanels,
  BANK_INFO: 'BankInfo',
  RECIPIENT_INFO: 'RecipientInfo',
} as const;

const { MAIN, ACCOUNT_FROM, ACCOUNT_TO, BANK_INFO, RECIPIENT_INFO, APPROVE } =
  PaymentSharedForeignPanels;

/** The panels in their order. */
export const ForeignPanelIndex = { MAIN: 0, BANK_INFO: 3, RECIPIENT_INFO: 4, APPROVE: 5 } as const;

export const fieldsSupportListSharedForeign: readonly FieldsSupportEntry[] = [
  { panelKey: MAIN, fields: ['amount'] },
  { panelKey: ACCOUNT_FROM, fields: ['accountFrom'] },
  { panelKey: ACCOUNT_TO, fields: ['recipient_accountNumber', 'recipient_bank_bicSwift'] },
  { panelKey: BANK_INFO, fields: ['transferDate', 'costType'] },
  {
    panelKey: RECIPIENT_INFO,
    fields: ['recipient_name', 'recipient_address', 'recipient_countryCode'],
  },
  { panelKey: APPROVE, fields: ['transferDate'] },
];

export const initialForeignRowCounts = { bankInfo: 2, recipientInfo: 4 };
export type ForeignRowCounts = typeof initialForeignRowCounts;

export const usePanelsSharedForeignConfigs = (
  rowCounts: ForeignRowCounts,
): PanelConfiguration[] => {
  const insets = useSafeAreaInsets();
  const getConfig = (key: string, rows: number) => ({
    key,
    headerHeight: getSmallHeaderHeight(rows),
    nextupHeight: NEXTUP_HEADER_HEIGHT + insets.bottom,
  });
  return [
    getPaymentSharedPanelMainConfig(insets),
    getPaymentSharedPanelAccountFromConfig(PanelHeaderSize.SMALL),
    getConfig(ACCOUNT_TO, 3),
    getConfig(BANK_INFO, rowCounts.bankInfo),
    getConfig(RECIPIENT_INFO, rowCounts.recipientInfo),
    getPaymentSharedDomesticPanelApproveConfig(insets),
  ];
};

/** Where the customer goes on from the panels that ask the bank nothing. */
export const getForeignProgress = (
  payload: PaymentPayload | undefined,
): Record<string, (progress: PanelProgress) => PanelProgress> => ({
  [ACCOUNT_FROM]: getGiroProgress(payload)[ACCOUNT_FROM],
  [ACCOUNT_TO]: () => ({
    currentIndex: ForeignPanelIndex.BANK_INFO,
    completedIndex: ForeignPanelIndex.BANK_INFO,
  }),
});

const hasAccountFrom = ({ values }: FilledForm<ForeignTransferFormValues>) =>
  Boolean(values.accountFrom);

export const foreignHeaderPressEnabled = {
  [ACCOUNT_TO]: hasAccountFrom,
  // Past a missing receiver, no later step could be submitted.
  [BANK_INFO]: (form: FilledForm<ForeignTransferFormValues>) =>
    hasAccountFrom(form) &&
    panelsAreValidUntil(BANK_INFO, fieldsSupportListSharedForeign, form.errors),
};
