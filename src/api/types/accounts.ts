import type { DateString } from './dates';
import type { CreateAccountProcessStatus, ProductType } from './enums';
import type { DecimalDescription } from './money';

export const AccountRestriction = {
  NONE: 'NONE',
  WITHDRAW: 'bldp',
  DEPOSIT_AND_WITHDRAW: 'bldw',
  BLOCKED_AQAB: 'apab',
  BLOCKED_ACMR: 'acmr',
  RESTRICTED: 'aadr',
  MISUSE: 'apam',
  OTHER: 'other',
} as const;
export type AccountRestriction = (typeof AccountRestriction)[keyof typeof AccountRestriction];

/** Number of an account as it stands inside other records. */
export interface BankAccountNumber {
  readonly accountNumber: string;
  readonly clearingNumber: string;
}

export interface NamedBankAccountNumber extends BankAccountNumber {
  readonly accountName?: string;
}

export interface AccountOwner {
  readonly name: string;
  readonly isPrimaryOwner: boolean;
  readonly equalToUserLoggedOn?: boolean;
  readonly customerKey?: string;
  readonly customerType?: string;
  readonly ownershipPercentage?: number;
}

/** The bank leaves out what it can't tell at the moment. */
export interface AccountBalance {
  readonly balance?: DecimalDescription;
  readonly balanceDisposable?: DecimalDescription;
  readonly currencyCode: string;
}

export interface NativeAccountBalance extends AccountBalance {
  readonly conversionRate?: DecimalDescription;
}

export interface AccountPermissions {
  readonly creditAllowed: boolean;
  readonly debitAllowed: boolean;
  readonly overdraftAllowed: boolean;
  readonly requestAllowed: boolean;
  readonly saxoAccountTradeAllowed?: boolean;
  readonly saxoAccountViewAllowed?: boolean;
}

/** As the bank answers: it may leave out an empty list. */
type WithOptionalOwners<Account extends { readonly ownerList: readonly AccountOwner[] }> = Omit<
  Account,
  'ownerList'
> & { readonly ownerList?: readonly AccountOwner[] };

/** An account at the bank. */
export interface TarnAccount {
  readonly accountCombinedKey: string;
  readonly agreementCombinedKey: string;
  readonly accountName: string;
  readonly accountNumber: string;
  readonly accountClearingNumber: string;
  /** The same number as `accountClearingNumber`. */
  readonly clearingNumber: string;
  readonly bicCode?: string;
  readonly productType: ProductType;
  readonly productName?: string;
  readonly accountRestriction?: AccountRestriction;
  readonly ownerList: readonly AccountOwner[];
  readonly accountBalance?: AccountBalance;
  readonly nativeBalance?: NativeAccountBalance;
  readonly creditLimitAmount?: number | DecimalDescription;
  readonly lastPosting?: DateString;
  readonly favoriteMark: boolean;
  /** 0 means that the customer has given the account no position. */
  readonly sortingKey: number;
  /** Without them, nothing is allowed. */
  readonly accountPermissions?: AccountPermissions;
  readonly isSaxoAccount?: boolean;
  readonly accountType?: string;
}

/** An account abroad that is reached through SWIFT messages. */
export interface SwiftAccount {
  readonly accountNumber: string;
  readonly otherAccountCombinedKey: string;
  readonly agreementCombinedKey: string;
  readonly accountName: string;
  readonly accountType: string;
  readonly currencyCode: string;
  readonly customerRelationship?: string;
  readonly primaryOwner: AccountOwner;
  readonly favoriteMark: boolean;
  readonly sortingKey: number;
  readonly globalSortingKey?: number;
  readonly accountPermissions: AccountPermissions;
}

export interface ListCustomerAccountsPayload {
  /** Absent asks for the accounts of all agreements. */
  readonly selfServiceAgreement?: { readonly agreementCombinedKey: string };
}

export interface ListCustomerAccountsResponse {
  readonly accountList?: readonly WithOptionalOwners<TarnAccount>[];
  readonly otherAccountList?: readonly SwiftAccount[];
}

/** In the order in which interest is listed. */
export const InterestRateType = {
  DEPOSIT_AMOUNT_INTEREST: 'todr',
  DEBIT_INTRST_ARR: 'dbia',
  DEBIT_INTRST: 'dbip',
  DEBIT_INTRST_RNN: 'dblb',
  DEBIT_INTRST_RVL: 'dbrv',
  DEB_BONUS_INTRST: 'dbbi',
  CREDIT_INTRST_ARR: 'cria',
  CREDIT_INTRST: 'crin',
  CRE_BNS_MIN_BAL_1: 'cbm1',
  CRE_BNS_MIN_BAL_3: 'cbm3',
  CRE_BNS_INTRST: 'crbi',
  REWARD_FOR_SAVINGS: 'irfs',
  INVESTMENT_INTRST: 'innt',
  GUARANTEE_INTEREST: 'gunt',
  INTRST_GRNTD_OVRDR: 'ingo',
  COMSSN_CRE_LINE_BW: 'cmms',
  COMSSN_CRE_LINE_FW: 'cclf',
  COMSSN_GRNTEE_BW: 'cogc',
  COMSSN_GRNTEE_FW: 'cogg',
  COMSSN_MAX_OVRDR_1: 'com1',
  COMSSN_MAX_OVRDR_3: 'com3',
  COMSSN_MAX_V_BAL_1: 'cob1',
  COMSSN_MAX_V_BAL_3: 'cob3',
  COMSSN_GRNTD_OVRDR: 'cmgb',
  COMSSN_UNUTI_CRE_L: 'cucm',
  COMSSN_ADD_CRE_1: 'kkt1',
  COMSSN_ADD_CRE_2: 'kkt2',
  COMSSN_CASH_POOL: 'ccgb',
  DUTY_FREE_FND_YLD: 'dffy',
  DUTIABLE_FND_YIELD: 'dtfy',
  FUND_GRNTEE_INTRST: 'fgir',
  LIQUIDTD_FUND_EARN: 'lqfe',
  FUND_TRADE_COSTS: 'fntc',
  FUND_ADMN_FEE: 'fnaf',
  DEFAULT_INTRST: 'dfin',
  GUARANTOR_DIVIDEND_RATE: 'gcri',
} as const;
export type InterestRateType = (typeof InterestRateType)[keyof typeof InterestRateType];

export interface InterestStep {
  /** Upper bound of the band that the rate applies to, if it has one. */
  readonly amountLevel?: DecimalDescription;
  readonly interestRate: DecimalDescription;
}

export interface AccountInterest {
  readonly interestRateType: InterestRateType;
  readonly interestStepList?: readonly InterestStep[];
}

export interface OutstandingInterest {
  readonly interestRateType: InterestRateType;
  /** An accrued amount in the account's currency, not a rate. */
  readonly interestRate: DecimalDescription;
}

export interface AccountDetails extends TarnAccount {
  readonly ibanAccountNumber: string;
  readonly regNr?: string;
  readonly notYetCapitalizedInterest?: DecimalDescription;
  readonly nemKontoMark?: boolean;
  readonly interestList?: readonly AccountInterest[];
  readonly outstandingInterestList?: readonly OutstandingInterest[];
  readonly usedForSumInterestCalculation?: boolean;
}

export interface GetAccountDetailsPayload {
  readonly accountCombinedKey: string;
}

export interface GetAccountDetailsResponse {
  readonly accountDetails: WithOptionalOwners<AccountDetails>;
}

export interface UpdateAccountPayload {
  readonly accountCombinedKey: string;
  readonly newAccountName?: string;
  readonly newSortingKey?: number;
  readonly newFavoriteMark?: boolean;
}

export interface UpdateAccountFavoriteMarkPayload {
  readonly accountCombinedKey: string;
  readonly newFavoriteMark: boolean;
}

export interface UpdateAccountNamePayload {
  readonly accountCombinedKey: string;
  readonly newAccountName: string;
}

export interface UpdateAccountSortingPayload {
  /** In the wanted order. */
  readonly accounts: readonly { readonly accountCombinedKey: string }[];
}

export interface ChangeNemKontoPayload {
  readonly accountCombinedKey: string;
}

export interface GiroNumberAccount {
  readonly account: string;
  readonly accountCombinedKey: string;
  readonly agreementCombinedKey: string;
  readonly giroNumber: string;
}

export interface KidFormat {
  readonly length: number;
  readonly modulus: number;
}

export interface ValidateAccountNumberPayload {
  readonly accountNumber: string;
}

export interface ValidateAccountNumberResponse {
  readonly name?: string;
  readonly kidFormats?: readonly KidFormat[];
  readonly isValid: boolean;
  readonly isAvtaleGiroSupported?: boolean;
  readonly isKidRequired?: boolean;
}

export interface ValidateAccountNumberResult extends ValidateAccountNumberResponse {
  /** Only receivers that the bank knows by name take a KID. */
  readonly isKidSupported: boolean;
}

export interface CreateAccountPayload {
  readonly accountName: string;
  readonly accountProductCode: string;
  readonly agreementCombinedKey: string;
  readonly documentBundleName: string;
}

export interface CreateAccountResponse {
  /** By which the order can be followed. The bank may leave it out. */
  readonly processId?: string;
}

export interface CreateAccountProcessStatusResponse {
  readonly status: CreateAccountProcessStatus;
}

export interface SweepAgreementAccount {
  /** The account's combined key. */
  readonly account: string;
  readonly bankAccountNumber?: BankAccountNumber;
  readonly accountName: string;
}

export interface SweepAgreement {
  /** The key by which the agreement is edited and deleted. */
  readonly sweepAgreement: string;
  readonly protectedAccount: SweepAgreementAccount;
  /** The bank draws on the first one first. */
  readonly coverageAccounts?: readonly SweepAgreementAccount[];
}

/** The avoid-overdraft agreements of one self-service agreement. */
export interface ReverseSweep {
  readonly agreement: string;
  readonly sweepAgreements?: readonly SweepAgreement[];
}

export interface ListAvoidOverdraftAgreementsPayload {
  readonly agreements: readonly string[];
}

export interface ListAvoidOverdraftAgreementsResponse {
  readonly reverseSweeps?: readonly ReverseSweep[];
}

export interface ListAvailableCoverageAccountsResponse {
  readonly accounts?: readonly WithOptionalOwners<TarnAccount>[];
}

export interface CreateAvoidOverdraftAgreementPayload {
  readonly protectedAccount: string;
  readonly coverageAccounts: readonly string[];
}

export interface EditAvoidOverdraftAgreementPayload {
  readonly reverseSweepCombinedKey: string;
  readonly coverageAccounts: readonly string[];
}

export interface DeleteAvoidOverdraftAgreementPayload {
  readonly reverseSweepCombinedKey: string;
}

export const AccountDebitCreditTimePeriod = {
  TODAY: 'TODAY',
  YESTERDAY: 'YESTERDAY',
  LAST_WEEK: 'LAST_WEEK',
} as const;
export type AccountDebitCreditTimePeriod =
  (typeof AccountDebitCreditTimePeriod)[keyof typeof AccountDebitCreditTimePeriod];

export interface DateInterval {
  readonly startDate: DateString;
  readonly endDate: DateString;
}

export interface DebitCreditAmounts {
  readonly creditAmount: DecimalDescription;
  readonly debitAmount: DecimalDescription;
  readonly timePeriod?: AccountDebitCreditTimePeriod;
  readonly dateInterval?: DateInterval;
}

export interface AccountDebitCredit {
  readonly accountCombinedKey: string;
  readonly debitCreditList: readonly DebitCreditAmounts[];
}

export interface ListAccountsDebitCreditAmountsPayload {
  readonly accounts: readonly string[];
  readonly dateIntervalList?: readonly DateInterval[];
}

export interface ListAccountsDebitCreditAmountsResponse {
  readonly accountList: readonly AccountDebitCredit[];
}

/** What is going to be booked on an account, by day. */
export interface AccountFuturePostingsPerDay {
  readonly accountCombinedKey: string;
  readonly [field: string]: unknown;
}

export interface AccountFuturePostingsPerDayResponse {
  readonly accountList: readonly AccountFuturePostingsPerDay[];
}

export interface TransactionLimit {
  readonly currencyCode: string;
  readonly paymentLimit: number;
}
