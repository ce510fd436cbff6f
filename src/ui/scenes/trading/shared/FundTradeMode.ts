import type { CustodySecurity } from '~/api/types/custody';
import type { SecurityDetails } from '~/api/types/securities';

/** Swedish banks trade funds in a way of their own. */
export const FundTradeMode = { BUY: 'Buy', SELL: 'Sell' } as const;
export type FundTradeMode = (typeof FundTradeMode)[keyof typeof FundTradeMode];

/** What the trade of funds is opened with. */
export type FundTradePayload = {
  readonly fundTradeMode: FundTradeMode;
  readonly securities: readonly (SecurityDetails | CustodySecurity)[];
  /** The custody account to sell from. */
  readonly selectedCustody?: string;
  readonly onSuccessCallback?: () => void;
};
