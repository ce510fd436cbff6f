import type {
  PanelConfiguration,
  PanelRecord,
} from '~/ui/components/stack-panels/PanelConfiguration';
import { NEXTUP_HEADER_HEIGHT } from '../../panels/HeaderTradePanel';

export const TradePanelObj = {
  TRADE_PANEL_CUSTODY_ACCOUNT: 'TradePanelCustodyAccount',
  TRADE_PANEL_MAIN: 'TradePanelMain',
  TRADE_PANEL_MORE_INFO: 'TradePanelMoreInfo',
} as const;

/** In the order in which they are filled. */
export const tradePanelConfigurations: readonly PanelConfiguration[] = [
  {
    key: TradePanelObj.TRADE_PANEL_MAIN,
    headerHeight: 180,
    nextupHeight: NEXTUP_HEADER_HEIGHT,
    disableScroll: true,
  },
  {
    key: TradePanelObj.TRADE_PANEL_CUSTODY_ACCOUNT,
    headerHeight: 110,
    nextupHeight: NEXTUP_HEADER_HEIGHT,
  },
  {
    key: TradePanelObj.TRADE_PANEL_MORE_INFO,
    headerHeight: 80,
    nextupHeight: NEXTUP_HEADER_HEIGHT,
  },
];

export type TradePanelProps = {
  readonly panel: PanelRecord;
  /** Whether a press on the header opens the panel. */
  readonly isEnabled: boolean;
};
