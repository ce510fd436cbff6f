import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isGiroTypeDK } from '~/api/guards/giroGuards';
import getGiroFieldConfig from '~/content/formatting/getGiroFieldConfig';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getSmallHeaderHeight,
  NEXTUP_HEADER_HEIGHT,
  PanelHeaderSize,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { getPaymentSharedPanelAccountFromConfig } from '~/ui/scenes/payments/account-from/getPaymentSharedPanelAccountFromConfig';
import { getPaymentSharedDomesticPanelApproveConfig } from '~/ui/scenes/payments/approve-panel/getPaymentSharedDomesticPanelApproveConfig';
import type { FieldsSupportEntry } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { getPaymentSharedPanelMainConfig } from '~/ui/scenes/payments/main-panel/mainPanelSizes';
import { PaymentGiroPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

export const PaymentDKGiroPanels = PaymentGiroPanels;

const { MAIN, ACCOUNT_FROM, RECEIVER, INFO, APPROVE } = PaymentDKGiroPanels;

export const fieldsSupportListDKGiro: readonly FieldsSupportEntry[] = [
  { panelKey: MAIN, fields: ['amount'] },
  { panelKey: ACCOUNT_FROM, fields: ['accountFrom'] },
  { panelKey: RECEIVER, fields: ['giroType', 'creditor', 'debitor'] },
  {
    panelKey: INFO,
    fields: ['giroDkName', 'giroDkAddressLine1', 'giroDkPostalCode', 'giroDkCity'],
  },
  { panelKey: APPROVE, fields: ['transferDate', 'giroDkNoteReceiver', 'giroDkNoteSender'] },
];

/**
 * What a slip must come with to open at its approval, where nothing says what is missing before. Not every
 * slip has a payment id, and nothing can be typed into one that is still to come.
 */
export const getOpeningFields = (giroType: unknown, isEdit: boolean) => {
  const hasDebitor = isGiroTypeDK(giroType) && getGiroFieldConfig(giroType).debitorId;
  const mayLack = [
    ...(hasDebitor && !isEdit ? [] : ['debitor']),
    ...(isEdit ? ['giroDkPostalCode', 'giroDkCity'] : []),
  ];
  return fieldsSupportListDKGiro.map(({ panelKey, fields }) => ({
    panelKey,
    fields: fields.filter((field) => !mayLack.includes(field)),
  }));
};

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
