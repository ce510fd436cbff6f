import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import { getStandardHeaderHeight } from '~/ui/components/stack-panels/panelHeaderHeights';
import { NEXTUP_HEADER_HEIGHT } from '../../panels/HeaderTradePanel';

export const FundPanelKey = {
  MAIN: 'Main',
  CUSTODY: 'Custody',
  DEBIT_ACCOUNT: 'DebitAccount',
  AMOUNT: 'Amount',
  QUANTITY: 'Quantity',
} as const;

const waiting = { nextupHeight: NEXTUP_HEADER_HEIGHT };
const AMOUNT_HEADER_LINES = 3;

const getSharedPanels = (topInset: number): readonly PanelConfiguration[] => [
  { key: FundPanelKey.MAIN, headerHeight: 70 + topInset, nextupHeight: 0 },
  { key: FundPanelKey.CUSTODY, headerHeight: 60, ...waiting },
];

export const getFundBuyPanels = (topInset: number): readonly PanelConfiguration[] => [
  ...getSharedPanels(topInset),
  { key: FundPanelKey.DEBIT_ACCOUNT, headerHeight: 70, ...waiting },
  {
    key: FundPanelKey.AMOUNT,
    headerHeight: getStandardHeaderHeight(AMOUNT_HEADER_LINES),
    ...waiting,
  },
];

export const getFundSellPanels = (topInset: number): readonly PanelConfiguration[] => [
  ...getSharedPanels(topInset),
  { key: FundPanelKey.QUANTITY, headerHeight: 70 + topInset, ...waiting },
];
