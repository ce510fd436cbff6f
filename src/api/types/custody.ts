import type { BankAccountNumber } from './accounts';
import type { DateString, DateTimeString } from './dates';
import type { AmountWithCurrency, DecimalDescription } from './money';
import type { ChangeToday, Delta, SecurityOrderType, SecurityType } from './securities';

export const CustodyAccountTypeId = {
  FUND: 1,
  IP: 2,
  DEPOT: 108,
  NET_DEPOT: 113,
  ISK: 114,
} as const;
export type CustodyAccountTypeId = (typeof CustodyAccountTypeId)[keyof typeof CustodyAccountTypeId];

export interface CustodyAccount {
  readonly custodyAccountCombinedKey: string;
  readonly agreementCombinedKey: string;
  readonly accountName: string;
  readonly accountNumber: string;
  readonly accountTypeId?: CustodyAccountTypeId;
  readonly marketValue: AmountWithCurrency;
  readonly balance: AmountWithCurrency;
  readonly availableBalance?: AmountWithCurrency;
  readonly changeToday?: ChangeToday;
  readonly delta: Delta;
  readonly isFavourite: boolean;
  readonly dataProvider?: string;
}

export interface CustodyAccountKeyPayload {
  readonly custodyAccountCombinedKey: string;
}

/** A security that a custody account holds. */
export interface CustodySecurity {
  readonly custodyAccountCombinedKey: string;
  readonly securityCombinedKey: string;
  readonly securityName: string;
  readonly isin: string;
  readonly type?: SecurityType;
  readonly securityType: SecurityType;
  readonly isFavourite: boolean;
  readonly marketValue: AmountWithCurrency;
  readonly marketValueInvested?: AmountWithCurrency;
  readonly price?: AmountWithCurrency;
  readonly quantity: DecimalDescription;
  readonly delta: Delta;
  readonly changeToday?: ChangeToday;
}

export interface InvestmentTotals {
  readonly summary: { readonly marketValues?: readonly AmountWithCurrency[] };
  readonly summaryByPrimaryOwner?: readonly {
    readonly primaryOwnerIdentifier: string;
    readonly primaryOwnerName: string;
    readonly marketValues?: readonly AmountWithCurrency[];
  }[];
}

export const TradeInformationPermission = {
  BUY: 'BUY',
  SELL: 'SELL',
} as const;
export type TradeInformationPermission =
  (typeof TradeInformationPermission)[keyof typeof TradeInformationPermission];

/** One custody account as a place to trade one security. */
export interface TradeInformation {
  readonly custodyAccountCombinedKey: string;
  readonly accountName: string;
  readonly accountNumber: string;
  readonly accountTypeId?: CustodyAccountTypeId;
  readonly agreementCombinedKey: string;
  readonly securityCombinedKey: string;
  readonly permissions?: readonly TradeInformationPermission[];
  readonly quantity?: DecimalDescription;
  readonly availableBalance?: AmountWithCurrency;
  readonly marketValue: AmountWithCurrency;
}

export interface TradeInformationPayload {
  readonly securityCombinedKey: string;
  readonly agreements: readonly string[];
}

export const TradeOrderType = {
  BUY: 'BUY',
  SELL: 'SELL',
  EXCHANGE_BUY: 'EXCHANGE_BUY',
  EXCHANGE_SELL: 'EXCHANGE_SELL',
} as const;
export type TradeOrderType = (typeof TradeOrderType)[keyof typeof TradeOrderType];

export const TradeOrderStatus = {
  ACTIVE: 'ACTIVE',
  EXPIRED: 'EXPIRED',
} as const;
export type TradeOrderStatus = (typeof TradeOrderStatus)[keyof typeof TradeOrderStatus];

export const TradeOrderPermission = {
  VIEW: 'VIEW',
  EDIT: 'EDIT',
  DELETE: 'DELETE',
} as const;
export type TradeOrderPermission = (typeof TradeOrderPermission)[keyof typeof TradeOrderPermission];

export const SecurityTradeType = {
  BUY: 'BUY',
  SELL: 'SELL',
  DEPOSIT: 'DEPOSIT',
  POST_VP: 'POST_VP',
  EXCHANGE_BUY: 'EXCHANGE_BUY',
  EXCHANGE_SELL: 'EXCHANGE_SELL',
  DIVIDEND: 'DIVIDEND',
  WITHDRAWAL: 'WITHDRAWAL',
  SETTING_AUTOGIRO: 'SETTING_AUTOGIRO',
  REINV_DIVIDEND: 'REINV DIVIDEND',
  WITHHELD_TAX: 'WITHHELD_TAX',
} as const;
export type SecurityTradeType = (typeof SecurityTradeType)[keyof typeof SecurityTradeType];

export interface TradeOrder {
  readonly tradeOrderCombinedKey: string;
  readonly custodyAccountCombinedKey?: string;
  readonly securityName: string;
  readonly isin: string;
  readonly securityType: SecurityType;
  readonly tradeType: TradeOrderType;
  /** Missing where an amount was ordered. */
  readonly quantity?: DecimalDescription;
  readonly tradeAmount?: AmountWithCurrency;
  readonly totalPrice?: AmountWithCurrency;
  readonly expirationDate: DateTimeString;
  readonly orderDate: DateTimeString;
  readonly status: TradeOrderStatus;
  readonly permissions?: readonly TradeOrderPermission[];
}

export interface SecurityTransaction {
  readonly transactionCombinedKey: string;
  readonly custodyAccountCombinedKey?: string;
  readonly securityName: string;
  readonly isin: string;
  readonly securityType: SecurityType;
  readonly type: string;
  readonly tradeType: SecurityTradeType;
  readonly status?: string;
  readonly date?: DateTimeString;
  readonly tradeDate?: DateTimeString;
  readonly settlementDate: DateTimeString;
  readonly quantity: DecimalDescription;
  readonly totalPrice?: AmountWithCurrency;
  readonly price: AmountWithCurrency;
  readonly hasDetails: boolean;
}

/** Where the next page of a custody account's list begins. */
export interface CustodyScrollKey {
  readonly seq: string;
  readonly tms: string;
}

export interface CustodyPage<T> {
  readonly data: readonly T[];
  readonly scrollKey?: CustodyScrollKey;
  readonly hasMoreData?: boolean;
}

export type CustodyTradeOrdersPage = CustodyPage<TradeOrder>;
export type CustodyTransactionsPage = CustodyPage<SecurityTransaction>;

export interface SecurityOrderDetails {
  readonly tradeOrderCombinedKey?: string;
  readonly expirationDate?: DateTimeString;
  readonly orderNumber: string;
  readonly account?: BankAccountNumber;
  readonly custodyAccount: string;
  readonly tradeOrderType: SecurityOrderType;
  readonly tradeType: SecurityTradeType;
  readonly quantity?: DecimalDescription;
  readonly tradeAmount?: AmountWithCurrency;
  readonly status: string;
  readonly limitPrice?: AmountWithCurrency;
  readonly isin: string;
  readonly currency: string;
  readonly latestPrice?: AmountWithCurrency;
  readonly securityType: SecurityType;
}

export interface SecurityTransactionDetails {
  readonly transactionCombinedKey: string;
  readonly custodyAccountCombinedKey?: string;
  readonly orderNumber: string;
  readonly fees: AmountWithCurrency;
  readonly tradeType: SecurityTradeType;
  readonly orderType: string;
  readonly price: AmountWithCurrency;
  readonly totalPrice: AmountWithCurrency;
  readonly quantity: DecimalDescription;
  readonly custodyAccount: string;
  readonly tradeDate: DateTimeString;
  readonly settlementDate: DateTimeString;
  readonly brokerage: AmountWithCurrency;
  readonly isin: string;
  readonly securityType: SecurityType;
}

/** Has `quantity` or `value`; with the order types MARKET and LIMIT also `limit` and `expiryDate`. */
export interface TradeOrderPayload {
  readonly tradeType: TradeOrderType;
  readonly securityCombinedKey: string;
  readonly custodyAccountCombinedKey: string;
  readonly orderType: SecurityOrderType;
  readonly quantity?: number;
  readonly value?: number;
  readonly limit?: number;
  readonly expiryDate?: DateString;
}

export interface EditSecurityPayload {
  readonly tradeOrderCombinedKey: string;
  readonly expiryDate?: DateTimeString | Date;
  readonly limit?: number | string;
  readonly quantity?: number | string;
  readonly value?: number | string;
}

/** Asks by quantity or by amount. */
export interface TradeOrderCostsPayload {
  readonly limitPrice: number;
  readonly quantity?: number;
  readonly amount?: number;
}

export interface TradeOrderCosts {
  readonly tradeValue: AmountWithCurrency;
  readonly tradeFee: AmountWithCurrency;
  readonly total: AmountWithCurrency;
}

export const TradeFundsType = {
  BUY: 'BUY',
  SELL: 'SELL',
} as const;
export type TradeFundsType = (typeof TradeFundsType)[keyof typeof TradeFundsType];

export interface TradeFundsPayload {
  readonly tradeType: TradeFundsType;
  readonly custodyAccountCombinedKey: string;
  readonly accountCombinedKey?: string;
  readonly transferFromBankAccount?: boolean;
  readonly tradeOrders: readonly {
    readonly securityCombinedKey: string;
    readonly amount?: number;
    readonly quantity?: number;
  }[];
  readonly totalAmount?: number;
}

export interface CustodyAccountDepositPayload extends CustodyAccountKeyPayload {
  readonly amount: number;
  readonly fromAccountCombinedKey: string;
}

export interface CustodyAccountWithdrawalPayload extends CustodyAccountKeyPayload {
  readonly amount: number;
  readonly toAccountCombinedKey: string;
}

export interface ListCustodyTradeOrdersPayload extends CustodyAccountKeyPayload {
  readonly status?: TradeOrderStatus;
  readonly includeDetails?: boolean;
  readonly [parameter: string]: unknown;
}

export interface ListCustodyTransactionsPayload extends CustodyAccountKeyPayload {
  readonly includeDetails?: boolean;
  readonly [parameter: string]: unknown;
}
