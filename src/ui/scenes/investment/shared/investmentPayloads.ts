import type { CurrencyCode } from '~/api/types/CurrencyCode';
import type { CustodyAccount } from '~/api/types/custody';
import type {
  InvestmentAgreement,
  InvestmentAgreementSecurity,
  SaxoInvestmentAgreement,
} from '~/api/types/investmentAgreements';
import type { AmountWithCurrency, DecimalDescription } from '~/api/types/money';
import type { InstantPriceGroup, Market, MarketCountry } from '~/api/types/securities';

// What the investment scenes are opened with.

export type CustodyPayload = {
  readonly custodyAccount: CustodyAccount;
  /** Instead of what the account holds. */
  readonly showsOrders?: boolean;
};

export type InvestmentAgreementPayload = {
  readonly investmentAgreement: InvestmentAgreement;
  readonly title?: string;
  readonly subtitle?: string;
};

export type InvestmentAgreementSecurityDetailsPayload = {
  readonly investmentAgreementSecurity: InvestmentAgreementSecurity;
  readonly investmentAgreementId: string;
};

export type SaxoAccountListPayload = { readonly saxoAgreement: SaxoInvestmentAgreement };

export type SaxoInvestmentWebViewPayload = {
  /** Of the trading platform's single sign-on. */
  readonly url: string;
  readonly userId: string;
  readonly redirectUrl: string;
};

export type MarketDetailsPayload = { readonly market: Market; readonly country: MarketCountry };

export type MarketSelectionPayload = {
  readonly title: string;
  readonly markets: readonly Market[];
  readonly selectedMarket?: Market;
  readonly setSelectedMarket: (market: Market) => void;
};

/** Beside the key, what is already known: it shows until the bank has answered. */
export type SecurityDetailsPayload = {
  readonly securityCombinedKey: string;
  readonly securityName?: string;
  readonly isin?: string;
  readonly latestPrice?: AmountWithCurrency;
  readonly deltaPercentage?: DecimalDescription;
  readonly isFavourite?: boolean;
};

export type FundDetailsPayload = {
  readonly securityCombinedKey: string;
  readonly showSellButton?: boolean;
};

export type InstantPriceGroupsPayload = {
  readonly instantPriceGroups: readonly InstantPriceGroup[];
};

export type InstantPricesPayload = {
  readonly securities: InstantPriceGroup['securities'];
  readonly securityGroupName: string;
};

export type MoreNewsPayload = { readonly securityCombinedKey?: string };
export type NewsDetailsPayload = { readonly newsCombinedKey: string };

export type CalendarPayload = {
  readonly securityCombinedKey?: string;
  readonly calendarDaysAhead?: number;
};

export type DepositWithdrawalPayload = {
  readonly custodyAccount: CustodyAccount;
  readonly currencyCode: CurrencyCode;
};
