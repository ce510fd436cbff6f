import type { DateTimeString } from './dates';
import type { AmountWithCurrency, DecimalDescription } from './money';

export const SecurityType = {
  SHARE: 'SHARE',
  BOND: 'BOND',
  FUND: 'FUND',
  OTHER: 'OTHER',
} as const;
export type SecurityType = (typeof SecurityType)[keyof typeof SecurityType];

export const SecurityOrderType = {
  MARKET: 'MARKET',
  LIMIT_ORDER: 'LIMIT',
  ORDER: 'ORDER',
  INSTANT: 'INSTANT',
} as const;
export type SecurityOrderType = (typeof SecurityOrderType)[keyof typeof SecurityOrderType];

export const SecurityRiskCode = {
  BLANK: 'BLANK',
  GREEN: 'GREEN',
  GREEN_LOCKED: 'GREEN_LOCKED',
  YELLOW: 'YELLOW',
  YELLOW_LOCKED: 'YELLOW_LOCKED',
  RED: 'RED',
  RED_LOCKED: 'RED_LOCKED',
  NONE: 'NONE',
} as const;
export type SecurityRiskCode = (typeof SecurityRiskCode)[keyof typeof SecurityRiskCode];

export const AmortisationCode = {
  ANNUITY_LOAN: '01',
  GROUP_LOAN: '02',
  SERIAL_LOAN: '03',
  FIXED_LOAN: '04',
  INDEX_LOAN: '05',
  ADJUSTABLE_RATE_LOAN: '06',
  DEFERRED_LOAN: '07',
  REINFORCED_AMORTIZATION: '08',
  STANDING_LOAN: '09',
  UNAMORTIZATION_LOAN: '10',
} as const;
export type AmortisationCode = (typeof AmortisationCode)[keyof typeof AmortisationCode];

export const DocumentType = {
  CI_DOCUMENT: 'CI_DOCUMENT',
  FACT_SHEET: 'FACT_SHEET',
  FUND_DETAILS: 'FUND_DETAILS',
} as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];

/** Whether pension and child-savings accounts may hold a security. */
export const AdditionalTextCode = {
  APPROVED_WITH_REGULATION: '1',
  APPROVED_NO_REGULATION: '2',
  NOT_APPROVED: '3',
} as const;
export type AdditionalTextCode = (typeof AdditionalTextCode)[keyof typeof AdditionalTextCode];

export interface ChangeToday {
  readonly percentage?: DecimalDescription;
  readonly value?: AmountWithCurrency;
}

export interface Delta {
  readonly percentage?: DecimalDescription;
}

export interface SecuritySearchResult {
  readonly securityCombinedKey: string;
  readonly securityName: string;
  readonly isin: string;
  readonly type?: SecurityType;
  readonly securityType: SecurityType;
  readonly isFavourite: boolean;
  readonly isTradable: boolean;
  readonly price?: AmountWithCurrency;
  readonly changeToday?: ChangeToday;
  readonly delta: Delta;
  readonly volume?: DecimalDescription;
}

/** Groups by security type, whose name comes in any letter case. */
export type GroupedSecuritySearchResponse = Readonly<
  Record<string, Readonly<Record<string, { readonly results: readonly SecuritySearchResult[] }>>>
>;

export interface SecuritySearchPayload {
  readonly search?: string;
  readonly isTradable?: boolean;
  /** Country codes; one empty text means all countries. */
  readonly CountryCodes?: readonly string[];
  readonly securityType?: SecurityType;
  readonly [parameter: string]: unknown;
}

export interface PriceLevel {
  readonly price?: AmountWithCurrency;
  readonly quantity?: DecimalDescription;
}

export interface SecurityDetails {
  readonly securityCombinedKey: string;
  readonly securityName: string;
  readonly securityType: SecurityType;
  readonly isin?: string;
  readonly currency: string;
  readonly price?: AmountWithCurrency;
  readonly changeToday?: ChangeToday;
  /** Order depth. */
  readonly prices?: readonly { readonly bid?: PriceLevel; readonly ask?: PriceLevel }[];
  readonly dividends: readonly {
    readonly amount?: DecimalDescription;
    readonly date: DateTimeString;
  }[];
  readonly links?: readonly { readonly type: DocumentType; readonly url: string }[];
  readonly isTradable: boolean;
  readonly supportedOrderTypes: readonly SecurityOrderType[];
  readonly instantOrderData?: {
    readonly price?: { readonly buy?: AmountWithCurrency; readonly sell?: AmountWithCurrency };
    readonly tradeAmount?: { readonly min?: DecimalDescription; readonly max?: DecimalDescription };
  };
  readonly riskCode: SecurityRiskCode;
  readonly isMiFIDInstrument?: boolean;
  readonly isMiFIDComplexClass?: boolean;
  readonly isLiquid?: boolean;
  readonly branch?: string;
  readonly exchangeCountry?: string;
  readonly additionalTextCode?: AdditionalTextCode;
  readonly amortisationCode?: AmortisationCode;
  readonly nominal?: DecimalDescription;
  readonly nominalAmount?: DecimalDescription;
  readonly commissionNumber?: DecimalDescription;
  readonly paymentFrequency?: number;
  readonly priceList?: string;
  readonly annualManagementCost?: DecimalDescription;
  readonly entryExitCosts?: DecimalDescription;
  readonly convertible?: boolean;
  readonly duration?: DecimalDescription;
  readonly correlation?: { readonly amount: DecimalDescription };
  readonly couponDate?: DateTimeString;
  readonly maturityDate?: DateTimeString;
}

export interface SecurityKeyPayload {
  readonly securityCombinedKey: string;
}

export interface HistoryPeriod {
  readonly startDateTime: DateTimeString;
  readonly endDateTime: DateTimeString;
}

export const InvestmentHistoryUnit = {
  MINUTE: 'MINUTE',
  FIVE_MINUTES: '5MINUTES',
  THIRTY_MINUTES: '30MINUTES',
  HOUR: 'HOUR',
  DAY: 'DAY',
  WEEK: 'WEEK',
  MONTH: 'MONTH',
  QUARTER: 'QUARTER',
  ANNUAL: 'ANNUAL',
} as const;
export type InvestmentHistoryUnit =
  (typeof InvestmentHistoryUnit)[keyof typeof InvestmentHistoryUnit];

export interface PricePoint {
  readonly timeStamp: DateTimeString;
  readonly closePrice: AmountWithCurrency;
  readonly volume?: DecimalDescription;
}

export interface SecurityHistory extends HistoryPeriod {
  readonly securityCombinedKey: string;
  readonly unit: InvestmentHistoryUnit;
  readonly data: readonly PricePoint[];
}

export const MarketCountry = {
  DK: 'DK',
  SE: 'SE',
  NO: 'NO',
  FI: 'FI',
} as const;
export type MarketCountry = (typeof MarketCountry)[keyof typeof MarketCountry];

export interface Market {
  readonly marketCombinedKey: string;
  readonly symbol: string;
  readonly name: string;
  readonly countryCode: MarketCountry;
  readonly price: AmountWithCurrency;
  readonly delta?: Delta;
  readonly changeToday?: ChangeToday;
}

export interface MarketHistory extends HistoryPeriod {
  readonly marketCombinedKey: string;
  readonly unit: InvestmentHistoryUnit;
  readonly data: readonly PricePoint[];
}

export interface InstantPriceGroup {
  readonly groupId: number;
  readonly groupName: string;
  readonly securities: readonly {
    readonly id: string;
    readonly name?: string;
    readonly isin: string;
    readonly buyPrice: AmountWithCurrency;
    readonly sellPrice: AmountWithCurrency;
  }[];
}

export const NewsLanguage = {
  DA: 'DA',
  SE: 'SE',
} as const;
export type NewsLanguage = (typeof NewsLanguage)[keyof typeof NewsLanguage];

export interface ListInvestmentNewsPayload extends HistoryPeriod {
  readonly language?: NewsLanguage;
  readonly securityCombinedKey?: string;
}

export interface InvestmentNewsItem {
  readonly newsCombinedKey: string;
  readonly createdDate: DateTimeString;
  readonly header: string;
}

export interface InvestmentNewsDetails extends InvestmentNewsItem {
  readonly source: string;
  readonly text: string;
  readonly type?: string;
  readonly language?: string;
  readonly subjects?: readonly string[];
}

export interface ListInvestmentCalendarEventsPayload extends HistoryPeriod {
  readonly securityCombinedKey?: string;
}

export interface InvestmentCalendarEvent {
  readonly eventCombinedKey: string;
  readonly beginDateTime: DateTimeString;
  readonly securityType: SecurityType;
  readonly companyName: string;
  readonly description: string;
  readonly isin: string;
}

export interface InvestmentCalendarResponse extends HistoryPeriod {
  readonly events?: readonly InvestmentCalendarEvent[];
}
