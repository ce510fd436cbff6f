import type { DateTimeString } from './dates';
import type { AmountWithCurrency, DecimalDescription } from './money';
import type { ChangeToday, HistoryPeriod } from './securities';

export interface RealizedAndUnrealized {
  readonly realized: AmountWithCurrency;
  readonly unrealized: AmountWithCurrency;
}

export interface InvestmentAgreement {
  readonly id: string;
  readonly agreementCombinedKey: string;
  readonly account?: {
    readonly name: string;
    readonly number: string;
    readonly clearing: string;
    readonly balance?: {
      readonly balance: DecimalDescription;
      readonly balanceDisposable: DecimalDescription;
      readonly currencyCode: string;
    };
  };
  readonly marketValue?: AmountWithCurrency;
  readonly fee?: RealizedAndUnrealized;
}

/** A holding; the list also has one row of totals, which has the isin "TOTAL". */
export interface InvestmentAgreementSecurity {
  readonly id: string;
  readonly name: string;
  readonly isin: string;
  readonly quantity: DecimalDescription;
  readonly price?: AmountWithCurrency;
  readonly changeToday?: ChangeToday;
  readonly marketValue?: AmountWithCurrency;
}

export const InvestmentAgreementTransactionType = {
  BUY: 'Buy',
  SELL: 'Sell',
} as const;
export type InvestmentAgreementTransactionType =
  (typeof InvestmentAgreementTransactionType)[keyof typeof InvestmentAgreementTransactionType];

export interface InvestmentAgreementTransaction {
  readonly id: string;
  readonly name: string;
  readonly tradeDate: DateTimeString;
  readonly settlementDate: DateTimeString;
  readonly quantity: DecimalDescription;
  readonly price: AmountWithCurrency;
  readonly total?: AmountWithCurrency;
  readonly transactionType: InvestmentAgreementTransactionType;
}

/** The fees of the whole agreement. */
export interface InvestmentAgreementReturnTotal {
  readonly name: string;
  readonly fee: RealizedAndUnrealized;
}

/** This year's return of one holding. */
export interface InvestmentAgreementReturnOverYear {
  readonly name: string;
  readonly amount: AmountWithCurrency;
  readonly dividend: AmountWithCurrency;
  readonly profit: RealizedAndUnrealized;
  readonly percentage: DecimalDescription;
}

export type InvestmentAgreementReturn =
  InvestmentAgreementReturnTotal | InvestmentAgreementReturnOverYear;

export interface MarketValuePoint {
  readonly timeStamp: DateTimeString;
  readonly marketValue: Required<AmountWithCurrency>;
}

/** As the bank lists them: it has days without a value. */
export type ListedMarketValue = Pick<MarketValuePoint, 'timeStamp'> & {
  readonly marketValue?: AmountWithCurrency;
};

export interface InvestmentAgreementValueOverTime extends HistoryPeriod {
  readonly investmentAgreementId: string;
  readonly data?: readonly ListedMarketValue[];
}

export interface InvestmentAgreementSecurityValueOverTime extends HistoryPeriod {
  readonly securityId: string;
  readonly data?: readonly ListedMarketValue[];
}

export interface SaxoInvestmentAgreement {
  readonly riskProfileCombinedKey: string;
  readonly riskProfileId?: string;
  readonly riskProfileName: string;
  readonly agreementCombinedKey: string;
  readonly owners?: readonly {
    readonly name: string;
    readonly equalToUserLoggedOn: boolean;
  }[];
  readonly saxoUserId?: string;
  readonly ssoUrl?: string;
  readonly redirectUrl?: string;
  readonly totalValue?: AmountWithCurrency;
}

export interface SaxoRiskProfileAccount {
  readonly accountCombinedKey: string;
  readonly accountName: string;
  readonly marketValue: AmountWithCurrency;
  readonly availableBalance: AmountWithCurrency;
  readonly ssoUrl: string;
  readonly redirectUrl: string;
  readonly custodyAccountCombinedKey?: string;
  readonly saxoAccountCombinedKey?: string;
  readonly saxoAccountId?: string;
}

export interface SaxoFssoCredentials {
  readonly access_token: string;
  readonly expires_in: number;
  readonly scope?: string;
  readonly issued_token_type?: string;
}
