import type { AccountBalance, NativeAccountBalance } from './accounts';
import { Country } from './Country';
import type { DateString, DateTimeString } from './dates';
import type { AmountWithCurrency } from './money';

export const TinkCredentialType = {
  MOBILE_BANKID: 'MOBILE_BANKID',
  PASSWORD: 'PASSWORD',
  KEYFOB: 'KEYFOB',
  THIRD_PARTY_APP: 'THIRD_PARTY_APP',
} as const;
export type TinkCredentialType = (typeof TinkCredentialType)[keyof typeof TinkCredentialType];

export const TinkCredentialStatus = {
  CREATED: 'CREATED',
  AUTHENTICATING: 'AUTHENTICATING',
  AWAITING_MOBILE_BANKID_AUTHENTICATION: 'AWAITING_MOBILE_BANKID_AUTHENTICATION',
  AWAITING_SUPPLEMENTAL_INFORMATION: 'AWAITING_SUPPLEMENTAL_INFORMATION',
  UPDATING: 'UPDATING',
  UPDATED: 'UPDATED',
  AUTHENTICATION_ERROR: 'AUTHENTICATION_ERROR',
  TEMPORARY_ERROR: 'TEMPORARY_ERROR',
  PERMANENT_ERROR: 'PERMANENT_ERROR',
  AWAITING_THIRD_PARTY_APP_AUTHENTICATION: 'AWAITING_THIRD_PARTY_APP_AUTHENTICATION',
  DELETED: 'DELETED',
  SESSION_EXPIRED: 'SESSION_EXPIRED',
} as const;
export type TinkCredentialStatus = (typeof TinkCredentialStatus)[keyof typeof TinkCredentialStatus];

export const TinkProviderStatus = {
  ENABLED: 'ENABLED',
  OBSOLETE: 'OBSOLETE',
  TEMPORARY_DISABLED: 'TEMPORARY_DISABLED',
  DISABLED: 'DISABLED',
} as const;
export type TinkProviderStatus = (typeof TinkProviderStatus)[keyof typeof TinkProviderStatus];

export const TinkProviderType = {
  BANK: 'BANK',
  CREDIT_CARD: 'CREDIT_CARD',
  BROKER: 'BROKER',
  OTHER: 'OTHER',
  TEST: 'TEST',
  FRAUD: 'FRAUD',
} as const;
export type TinkProviderType = (typeof TinkProviderType)[keyof typeof TinkProviderType];

export const TinkMarket = {
  DK: Country.DK,
  SE: Country.SE,
  NO: Country.NO,
  FO: Country.FO,
} as const;
export type TinkMarket = (typeof TinkMarket)[keyof typeof TinkMarket];

export const TinkProviderAccessType = {
  OTHER: 'OTHER',
  OPEN_BANKING: 'OPEN_BANKING',
} as const;
export type TinkProviderAccessType =
  (typeof TinkProviderAccessType)[keyof typeof TinkProviderAccessType];

export const TinkProviderAuthenticationFlow = {
  EMBEDDED: 'EMBEDDED',
  REDIRECT: 'REDIRECT',
  DECOUPLED: 'DECOUPLED',
} as const;
export type TinkProviderAuthenticationFlow =
  (typeof TinkProviderAuthenticationFlow)[keyof typeof TinkProviderAuthenticationFlow];

export const TinkProviderCapabilities = {
  UNKNOWN: 'UNKNOWN',
  TRANSFERS: 'TRANSFERS',
  EINVOICES: 'EINVOICES',
  MORTGAGE_AGGREGATION: 'MORTGAGE_AGGREGATION',
  CHECKING_ACCOUNTS: 'CHECKING_ACCOUNTS',
  SAVINGS_ACCOUNTS: 'SAVINGS_ACCOUNTS',
  CREDIT_CARDS: 'CREDIT_CARDS',
  LOANS: 'LOANS',
  INVESTMENTS: 'INVESTMENTS',
  PAYMENTS: 'PAYMENTS',
  IDENTITY_DATA: 'IDENTITY_DATA',
  CREATE_BENEFICIARIES: 'CREATE_BENEFICIARIES',
  LIST_BENEFICIARIES: 'LIST_BENEFICIARIES',
  CREATE_BENEFICIARIES_IN_PAYMENT: 'CREATE_BENEFICIARIES_IN_PAYMENT',
} as const;
export type TinkProviderCapabilities =
  (typeof TinkProviderCapabilities)[keyof typeof TinkProviderCapabilities];

export const TinkProviderPisCapabilities = {
  UNKNOWN: 'UNKNOWN',
  PIS_SE_BG: 'PIS_SE_BG',
  PIS_SE_PG: 'PIS_SE_PG',
  PIS_SE_BANK_TRANSFERS: 'PIS_SE_BANK_TRANSFERS',
  PIS_FUTURE_DATE: 'PIS_FUTURE_DATE',
  PIS_SEPA_RECURRING_PAYMENTS: 'PIS_SEPA_RECURRING_PAYMENTS',
  PIS_SEPA_ICT_RECURRING_PAYMENTS: 'PIS_SEPA_ICT_RECURRING_PAYMENTS',
  SEPA_CREDIT_TRANSFER: 'SEPA_CREDIT_TRANSFER',
  SEPA_INSTANT_CREDIT_TRANSFER: 'SEPA_INSTANT_CREDIT_TRANSFER',
  FASTER_PAYMENTS: 'FASTER_PAYMENTS',
  NORWEGIAN_DOMESTIC_CREDIT_TRANSFER: 'NORWEGIAN_DOMESTIC_CREDIT_TRANSFER',
  INSTANT_NORWEGIAN_DOMESTIC_CREDIT_TRANSFER_STRAKS:
    'INSTANT_NORWEGIAN_DOMESTIC_CREDIT_TRANSFER_STRAKS',
} as const;
export type TinkProviderPisCapabilities =
  (typeof TinkProviderPisCapabilities)[keyof typeof TinkProviderPisCapabilities];

/** One input of a provider's login form, or of the further data that it asks for. */
export interface TinkProviderField {
  readonly name: string;
  readonly description: string;
  readonly hint?: string;
  readonly helpText?: string;
  readonly selectOptions?: readonly { readonly text: string; readonly value: string }[];
  readonly sensitive: boolean;
  readonly masked: boolean;
  readonly numeric: boolean;
  readonly minLength?: number;
  readonly maxLength?: number;
  readonly pattern?: string;
  readonly patternError?: string;
  readonly value?: string;
  /** JSON text. */
  readonly additionalInfo?: string;
  readonly optional?: boolean;
  readonly immutable?: boolean;
  readonly checkbox?: boolean;
  readonly defaultValue?: string;
  readonly group?: string;
  readonly oneOf?: boolean;
  readonly options?: readonly string[];
  readonly style?: string;
  readonly type?: string;
}

/** A way to log in at another bank. */
export interface TinkProvider {
  readonly name: string;
  readonly displayName: string;
  readonly displayDescription?: string;
  readonly market: TinkMarket;
  readonly financialInstitutionId: string;
  readonly financialInstitutionName: string;
  readonly credentialsType: TinkCredentialType;
  readonly accessType: TinkProviderAccessType;
  readonly images?: { readonly icon: string; readonly banner?: string };
  readonly passwordHelpText?: string;
  readonly fields: readonly TinkProviderField[];
  readonly status?: TinkProviderStatus;
  readonly type?: TinkProviderType;
  readonly capabilities?: readonly TinkProviderCapabilities[];
  readonly currency?: string;
  readonly multiFactor?: boolean;
  readonly popular?: boolean;
  readonly transactional?: boolean;
}

export interface ListTinkProvidersPayload {
  readonly market?: TinkMarket;
}

export interface ListTinkProvidersResponse {
  readonly providers: readonly TinkProvider[];
}

/** As the service writes it: it may leave out an empty list, such as the form of a bank that has its own. */
export interface ListTinkProvidersAnswer {
  readonly providers?: readonly (Omit<TinkProvider, 'fields'> &
    Partial<Pick<TinkProvider, 'fields'>>)[];
}

/** The customer's connection to one provider. */
export interface TinkCredential {
  readonly id?: string;
  readonly providerName: string;
  readonly type: TinkCredentialType;
  readonly status?: TinkCredentialStatus;
  readonly statusPayload?: string;
  readonly statusUpdated?: number;
  readonly updated?: number;
  readonly sessionExpiryDate?: number;
  /** JSON text: `TinkProviderField[]` or `TinkThirdPartyAppAuthenticationPayload`, by status. */
  readonly supplementalInformation?: string;
  readonly fields?: Readonly<Record<string, string>>;
  readonly userId?: string;
}

export interface ListTinkCredentialsResponse {
  readonly credentials: readonly TinkCredential[];
}

export interface TinkThirdPartyAppAuthenticationPayload {
  readonly android?: { readonly packageName?: string; readonly intent?: string };
  readonly ios?: { readonly scheme?: string; readonly deepLinkUrl?: string };
  readonly desktop?: { readonly url: string };
}

/** Creates a credential, or with `id` renews one. */
export interface TinkCredentialsPayload {
  readonly fields: Readonly<Record<string, string>>;
  readonly providerName: string;
  readonly country: TinkMarket;
  readonly consentText: string;
  readonly validMonths: number;
  readonly appUri: string;
  readonly callbackUri: string;
  readonly id?: string;
}

export interface CreateTinkCredentialPayload extends TinkCredentialsPayload {
  readonly originatingUserIp: string;
}

export interface AddSupplementalInformationPayload {
  readonly id: string;
  readonly information: Readonly<Record<string, string>>;
}

export const ConsentType = {
  RECEIVED: 'received',
  REJECTED: 'rejected',
  VALID: 'valid',
  REVOKED: 'revokedByPsu',
  EXPIRED: 'expired',
  TERMINATED: 'terminatedByTpp',
} as const;
export type ConsentType = (typeof ConsentType)[keyof typeof ConsentType];

export const ConsentDomain = {
  BANKING: 'banking',
} as const;
export type ConsentDomain = (typeof ConsentDomain)[keyof typeof ConsentDomain];

export const ConsentAccessByAgreement = {
  ALL: 'all',
} as const;
export type ConsentAccessByAgreement =
  (typeof ConsentAccessByAgreement)[keyof typeof ConsentAccessByAgreement];

export const ConsentUpdateFrequency = { ONE: 1, TWO: 2, THREE: 3, FOUR: 4 } as const;
export type ConsentUpdateFrequency =
  (typeof ConsentUpdateFrequency)[keyof typeof ConsentUpdateFrequency];

export interface ConsentServiceProvider {
  readonly id?: string;
  readonly self: string;
  /** The provider's `name`. */
  readonly orgId: string;
  readonly orgName?: string;
  readonly country: TinkMarket;
  readonly issuer?: string;
}

/** Lets the account aggregator read the customer's data at one provider. */
export interface TinkConsent {
  readonly id: string;
  /** The consent's own address. */
  readonly self: string;
  readonly consentStatus: ConsentType;
  readonly consentText: string;
  readonly validUntil: DateTimeString;
  readonly lastActionDate: DateTimeString;
  readonly recurringIndicator: boolean;
  readonly frequencyPerDay: number;
  readonly domain: ConsentDomain;
  readonly access: { readonly byAgreement: ConsentAccessByAgreement };
  readonly serviceProvider: ConsentServiceProvider;
}

export interface ListConsentsResponse {
  readonly items: readonly TinkConsent[];
}

export interface ListServiceProvidersResponse {
  readonly items: readonly ConsentServiceProvider[];
}

export interface CreateConsentPayload extends Omit<TinkConsent, 'id' | 'self' | 'serviceProvider'> {
  readonly serviceProvider: Pick<ConsentServiceProvider, 'self'>;
}

export interface DeleteConsentPayload {
  readonly consentId: string;
}

/** Whether the sign-up screens connect a bank or renew a connection. */
export const TinkSignupMode = { CREATE: 0, UPDATE: 1 } as const;
export type TinkSignupMode = (typeof TinkSignupMode)[keyof typeof TinkSignupMode];

export interface CurrencyDenominatedAmount {
  readonly unscaledValue: number;
  readonly scale: number;
  readonly currencyCode: string;
}

/** An account at another bank as the aggregator sends it. */
export interface RawTinkAccount {
  readonly id: string;
  readonly credentialsId: string;
  readonly name: string;
  readonly accountNumber: string;
  readonly balance: number;
  readonly currencyDenominatedBalance: CurrencyDenominatedAmount;
  readonly holderName?: string;
  readonly type?: string;
}

/** The same account with the fields that lists share with the bank's own accounts. */
export interface TinkAccount extends RawTinkAccount {
  readonly accountCombinedKey: string;
  readonly accountName: string;
  readonly accountBalance: AccountBalance;
  readonly nativeBalance: NativeAccountBalance;
}

export interface ListTinkAccountsResponse {
  /** Missing where the connected banks have none. */
  readonly accounts?: readonly RawTinkAccount[];
}

export interface RawTinkTransaction {
  readonly id: string;
  readonly accountId: string;
  readonly amount: number;
  readonly currencyDenominatedAmount: CurrencyDenominatedAmount;
  /** Milliseconds since 1970. */
  readonly originalDate: number;
  readonly description: string;
  readonly formattedDescription?: string;
  readonly credentialsId?: string;
}

export interface TinkTransaction extends RawTinkTransaction {
  readonly accountCombinedKey: string;
  readonly transactionCombinedKey: string;
  readonly bookingDate: DateString;
  readonly transactionText: string;
  readonly transactionAmount: AmountWithCurrency;
  readonly currencyCode: string;
  readonly corebankTimestamp: string;
  readonly sortingKey: string;
}

/** A transaction at another bank has no further details than itself. */
export interface TinkTransactionDetail {
  readonly commonData: TinkTransaction;
}

export const TinkQuerySort = {
  SCORE: 'SCORE',
  DATE: 'DATE',
  ACCOUNT: 'ACCOUNT',
  DESCRIPTION: 'DESCRIPTION',
  AMOUNT: 'AMOUNT',
  CATEGORY: 'CATEGORY',
} as const;
export type TinkQuerySort = (typeof TinkQuerySort)[keyof typeof TinkQuerySort];

export const TinkQueryOrder = {
  ASC: 'ASC',
  DESC: 'DESC',
} as const;
export type TinkQueryOrder = (typeof TinkQueryOrder)[keyof typeof TinkQueryOrder];

export interface QueryTinkTransactionsPayload {
  readonly accounts: readonly string[];
  readonly sort?: TinkQuerySort;
  readonly order?: TinkQueryOrder;
  readonly limit?: number;
  readonly offset?: number;
  readonly startDate?: number | null;
  readonly endDate?: number | null;
  readonly queryString?: string;
}

export interface QueryTinkTransactionsResponse {
  readonly results?: readonly {
    readonly transaction: RawTinkTransaction;
    readonly type?: string;
  }[];
  readonly query: Partial<QueryTinkTransactionsPayload>;
  readonly count?: number;
}
