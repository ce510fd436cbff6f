import type { BankAccountNumber, NamedBankAccountNumber } from './accounts';
import type { DateString, DateTimeString } from './dates';
import {
  type FuturePaymentDetailsType,
  type FutureScheduledPaymentDetailsType,
  RecurringTransferFrequency,
} from './enums';
import type {
  CostType,
  ForeignTransferRecipient,
  TransferPriority,
  TransferType,
} from './foreignTransfers';
import type { GiroData } from './giro';
import type { AmountWithCurrency } from './money';
import type { MoneyTransferPaymentSpeedType } from './payments';
import type { SigningInformation } from './signing';
import type { ExternalReferences } from './transactions';

export const FuturePaymentType = {
  UNKNOWN: 'UNKNOWN',
  RESERVATION: 'RESERVATION',
  SCHEDULED_PAYMENT: 'SCHEDULED_PAYMENT',
  REGULAR_PAYMENT: 'REGULAR_PAYMENT',
  BS_AGREEMENT: 'BS_AGREEMENT',
  AUTO_GIRO: 'AUTO_GIRO',
  REPEATING_PENSION: 'REPEATING_PENSION',
} as const;
export type FuturePaymentType = (typeof FuturePaymentType)[keyof typeof FuturePaymentType];

export const FuturePaymentPermissions = {
  EDIT: 'Edit',
  VIEW: 'View',
  REJECT: 'Reject',
} as const;
export type FuturePaymentPermissions =
  (typeof FuturePaymentPermissions)[keyof typeof FuturePaymentPermissions];

export const FuturePaymentStatus = {
  Unknown: 'UNKNOWN',
  Deleted: 'DELETED',
  Registered: 'REGISTERED',
  Executed: 'EXECUTED',
  Stopped: 'STOPPED',
} as const;
export type FuturePaymentStatus = (typeof FuturePaymentStatus)[keyof typeof FuturePaymentStatus];

/** Of pensions that repeat. */
export const FrequencyType = { UNKNOWN: 'Unknown', ...RecurringTransferFrequency } as const;
export type FrequencyType = (typeof FrequencyType)[keyof typeof FrequencyType];

/** One element of an account's list of future payments. */
export interface FuturePayment {
  readonly futurePaymentCombinedKey: string;
  readonly accountCombinedKey: string;
  readonly paymentDate?: DateTimeString;
  readonly creationDate: DateTimeString;
  readonly paymentText: string;
  readonly paymentType: FuturePaymentType;
  readonly scheduledPaymentType?: FutureScheduledPaymentDetailsType;
  readonly permissions?: readonly FuturePaymentPermissions[];
  readonly accountAmount?: AmountWithCurrency;
  readonly originalAmount?: AmountWithCurrency;
  readonly nativeAmount?: AmountWithCurrency;
  readonly accountBalance?: AmountWithCurrency;
  readonly disposableAccountBalance?: AmountWithCurrency;
  readonly transactionType: string;
  readonly isCombinedPosting: boolean;
  readonly externalReferences?: ExternalReferences;
  readonly receiver?: string;
  readonly paymentStatus?: string;
  readonly lastRetryDate?: DateTimeString;
  readonly sortingKey?: number;
}

export interface ListFuturePaymentsPayload {
  readonly accountCombinedKey: string;
}

export interface ListFuturePaymentsResponse {
  readonly futurePayments?: readonly FuturePayment[];
}

interface SenderLines {
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly senderNameAndAddress3?: string;
  readonly senderNameAndAddress4?: string;
  readonly senderNameAndAddress5?: string;
}

interface ScheduledPaymentBase {
  readonly accountCombinedKey?: string;
  /** In the account's currency. */
  readonly accountAmount?: AmountWithCurrency;
  /** In the payment's own currency. */
  readonly originalAmount?: AmountWithCurrency;
  readonly createdDate: DateString;
  readonly bankReference?: string;
  readonly signingInformation?: SigningInformation;
  readonly externalReferences?: ExternalReferences;
}

export interface FutureMoneyTransfer extends ScheduledPaymentBase {
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly creditAccount: NamedBankAccountNumber;
  readonly transferDate: DateString;
  readonly transactionNoteSender: string;
  readonly transactionNoteReceiver?: string;
  readonly longAdvisText?: string;
  readonly bankArchiveReference?: string;
  readonly creditorReference?: string;
  readonly endToEndReference?: string;
  readonly paymentSpeedOptions?: MoneyTransferPaymentSpeedType;
}

export interface FutureGiroPayment extends ScheduledPaymentBase, SenderLines {
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly paymentDate: DateString;
  readonly giroData: GiroData;
  readonly transactionNoteSender: string;
  readonly receiverName?: string;
}

export interface FutureAvtaleGiroPayment extends ScheduledPaymentBase, SenderLines {
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly creditAccount?: NamedBankAccountNumber;
  readonly paymentDate: DateString;
  readonly giroNumber?: string;
  readonly kid?: string;
  readonly transactionText?: string;
  readonly transactionNoteSender: string;
}

export interface FutureForeignTransfer extends ScheduledPaymentBase {
  /** Marks the transfer as outgoing. */
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly creditorAccount?: NamedBankAccountNumber;
  readonly transferDate: DateString;
  readonly recipient?: ForeignTransferRecipient;
  readonly sender?: ForeignTransferRecipient;
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly messageToPayee?: string;
  readonly foreignNote?: string;
  readonly ownText?: string;
  readonly clearingCode?: string;
  readonly paymentCode?: string;
  readonly paymentCodeMessage?: string;
  readonly costType?: CostType;
  readonly transferType?: TransferType;
  readonly transferPriority?: TransferPriority;
  readonly debitor?: string;
}

export interface FutureScheduledPayment extends ScheduledPaymentBase, SenderLines {
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly creditAccount?: NamedBankAccountNumber;
  readonly paymentDate: DateString;
  readonly giroNumber?: string;
  readonly transactionText: string;
  readonly messageToReceiver?: string;
  readonly longAdvisText?: string;
}

type ScheduledDetails<T extends FutureScheduledPaymentDetailsType, Body> = {
  readonly type: T;
} & Body;

export type FutureMoneyTransferDetails = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.MONEY_TRANSFER,
  { readonly moneyTransfer: FutureMoneyTransfer }
>;
export type FutureGiroPaymentDetails = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.GIRO_PAYMENT,
  { readonly giroPayment: FutureGiroPayment }
>;
export type FutureAvtaleGiroPaymentDetails = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.AVTALE_GIRO,
  { readonly avtaleGiroPayment: FutureAvtaleGiroPayment }
>;
export type FutureForeignTransferDetails = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.FOREIGN_TRANSFER,
  { readonly foreignTransfer: FutureForeignTransfer }
>;
export type FutureScheduledPaymentDetail = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.SCHEDULED_PAYMENT,
  { readonly scheduledPayment: FutureScheduledPayment }
>;
export type FutureUnknownPaymentDetails = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.UNKNOWN,
  { readonly scheduledPayment: FutureScheduledPayment }
>;
export type FuturePreNotificationDetails = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.PRE_NOTIFICATION,
  { readonly preNotification: FutureScheduledPayment }
>;
export type FutureCombinedPostingDetails = ScheduledDetails<
  typeof FutureScheduledPaymentDetailsType.COMBINED_POSTING,
  object
>;

export type FutureScheduledPaymentDetails =
  | FutureMoneyTransferDetails
  | FutureGiroPaymentDetails
  | FutureAvtaleGiroPaymentDetails
  | FutureForeignTransferDetails
  | FutureScheduledPaymentDetail
  | FutureUnknownPaymentDetails
  | FuturePreNotificationDetails
  | FutureCombinedPostingDetails;

export interface FutureBsAgreement {
  readonly amount?: AmountWithCurrency;
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly paymentDate: DateString;
  readonly pbsCreditorName: string;
  readonly pbsAgreementNumber: string;
  readonly pbsCustomerNumber: string;
  readonly pbsCreditorIdentification: string;
  readonly pbsDebitorGroupNumber: string;
  readonly pbsDetailedText?: string;
}

export interface FutureRecurringPayment {
  readonly transactionAmount?: AmountWithCurrency;
  readonly originalAmount?: AmountWithCurrency;
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly creditorAccount?: NamedBankAccountNumber;
  readonly paymentDate: DateString;
  readonly transactionText: string;
  readonly messageToReceiver?: string;
  readonly bankReference?: string;
  readonly paymentFrequency?: string;
  readonly frequency: RecurringTransferFrequency;
}

export interface FutureReservation {
  readonly creationDate: DateString;
  readonly expirationDate: DateString;
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly creditorAccount?: NamedBankAccountNumber;
  readonly accountAmount?: AmountWithCurrency;
  readonly originalAmount?: AmountWithCurrency;
  readonly transactionText: string;
}

export interface FutureRepeatingPension {
  readonly transactionAmount?: AmountWithCurrency;
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly creditorAccount?: BankAccountNumber;
  readonly paymentDate: DateString;
  readonly paymentFrequency?: string;
  readonly frequency: FrequencyType;
}

export interface FutureAutoGiro {
  readonly accountAmount?: AmountWithCurrency;
  readonly originalAmount?: AmountWithCurrency;
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly paymentDate: DateString;
  readonly creditorName: string;
  readonly debitorPaymentNumber: string;
  readonly giroNumber: string;
}

type Details<T extends FuturePaymentDetailsType, Body> = {
  readonly paymentType: T;
  readonly transactionType?: string;
} & Body;

export type FutureScheduledDetails = Details<
  typeof FuturePaymentDetailsType.SCHEDULED_PAYMENT,
  { readonly scheduledPaymentDetails: FutureScheduledPaymentDetails }
>;
export type FutureBsAgreementDetails = Details<
  typeof FuturePaymentDetailsType.BS_AGREEMENT,
  { readonly bsAgreement: FutureBsAgreement }
>;
export type FutureRecurringPaymentDetails = Details<
  typeof FuturePaymentDetailsType.REGULAR_PAYMENT,
  { readonly recurringPayment: FutureRecurringPayment }
>;
export type FutureReservationDetails = Details<
  typeof FuturePaymentDetailsType.RESERVATION,
  { readonly reservation: FutureReservation }
>;
export type FutureRepeatingPensionDetails = Details<
  typeof FuturePaymentDetailsType.REPEATING_PENSION,
  { readonly repeatingPension: FutureRepeatingPension }
>;
export type FutureAutoGiroDetails = Details<
  typeof FuturePaymentDetailsType.AUTO_GIRO,
  { readonly autoGiro: FutureAutoGiro }
>;
export type FutureUnknownDetails = Details<typeof FuturePaymentDetailsType.UNKNOWN, object>;

export type FuturePaymentDetails =
  | FutureScheduledDetails
  | FutureBsAgreementDetails
  | FutureRecurringPaymentDetails
  | FutureReservationDetails
  | FutureRepeatingPensionDetails
  | FutureAutoGiroDetails
  | FutureUnknownDetails;

export interface FuturePaymentKeyPayload {
  readonly futurePaymentCombinedKey: string;
}

export interface EditFutureMoneyTransferPayload {
  readonly accountCombinedKey: string;
  readonly futurePaymentCombinedKey: string;
  readonly amount: number;
  readonly transferDate: DateString;
  readonly transactionNoteReceiver?: string;
  readonly transactionNoteSender?: string;
  readonly creditAccount?: BankAccountNumber;
}

export interface EditFutureGiroPaymentPayload {
  readonly accountCombinedKey: string;
  readonly futurePaymentCombinedKey: string;
  readonly amount: number;
  readonly paymentDate: DateString;
  readonly transactionNoteSender?: string;
  readonly giroNumber?: string;
  readonly advisText?: string;
  readonly ocr?: string;
  readonly kid?: string;
}

export interface EditFutureAvtaleGiroPayload {
  readonly accountCombinedKey: string;
  readonly futurePaymentCombinedKey: string;
  readonly amount: number;
  readonly paymentDate: DateString;
  readonly transactionNoteSender?: string;
}

export interface ListFuturePaymentCombinedPostingsPayload extends FuturePaymentKeyPayload {
  readonly numberOfTransactionsPerPage?: number;
  readonly scrollKey?: string;
}

export interface FuturePaymentCombinedPosting {
  readonly futurePaymentCombinedKey?: string;
  readonly paymentText: string;
  readonly paymentDate?: DateTimeString;
  readonly originalAmount?: AmountWithCurrency;
}

export interface ListFuturePaymentCombinedPostingsResponse {
  readonly combinedPostings?: readonly FuturePaymentCombinedPosting[];
  readonly scrollKey?: string;
}
