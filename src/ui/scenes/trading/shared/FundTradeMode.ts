import type { AmountWithCurrency } from '~/api/types/money';

/** Swedish banks trade funds in a way of their own. */
export const FundTradeMode = { BUY: 'Buy', SELL: 'Sell' } as const;
export type FundTradeMode = (typeof FundTradeMode)[keyof typeof FundTradeMode];

/** As a search, a holding or the details of a fund tell it. */
export type TradedFund = {
  readonly securityCombinedKey: string;
  readonly securityName: string;
  readonly price?: AmountWithCurrency;
};

/** What the trade of funds is opened with. */
export type FundTradePayload = {
  readonly fundTradeMode: FundTradeMode;
  readonly securities: readonly TradedFund[];
  /** The custody account to sell from. */
  readonly selectedCustody?: string;
  readonly onSuccessCallback?: () => void;
};
