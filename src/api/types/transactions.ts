import type { NamedBankAccountNumber } from './accounts';
import type { DateString, DateTimeString } from './dates';
import type { ExpressPaymentStatus, GiroSystemTypeSE, GiroTypeDK } from './enums';
import type { ForeignTransferCostType } from './foreignTransfers';
import type { AmountWithCurrency, DecimalDescription } from './money';
import type { SigningInformation } from './signing';

export const BonusType = {
  BONUS: 'BONUS',
  REMUNERATION: 'REMUNERATION',
  NONE: '',
} as const;
export type BonusType = (typeof BonusType)[keyof typeof BonusType];

export interface Merchant {
  readonly id: string;
  readonly categoryCode: string;
  readonly name: string;
  readonly city: string;
  readonly country: string;
}

export interface CardDetails {
  readonly cardNumber?: string;
  readonly cardProductType: string;
  readonly cardTransactionTime: DateTimeString;
  readonly terminalId: string;
  readonly merchant: Merchant;
}

/** What a payment was made from. */
export interface ExternalReferences {
  readonly eFaktura?: string;
  readonly scanAndPay?: string;
}

/** A booked transaction of an account at the bank. */
export interface TarnTransaction {
  readonly transactionCombinedKey: string;
  readonly accountCombinedKey: string;
  readonly availableDate: DateString;
  readonly bookingDate: DateString;
  readonly originalDate: DateString;
  readonly valueDate: DateString;
  readonly balance: DecimalDescription;
  readonly isReconciled: boolean;
  readonly originalAmount?: AmountWithCurrency;
  readonly transactionAmount?: AmountWithCurrency;
  readonly transactionText: string;
  readonly individualText?: string;
  readonly customizedText?: string;
  readonly statementText?: string;
  readonly isCombinedPosting: boolean;
  readonly combinedPostingIdentifier?: string;
  readonly transactionType: string;
  readonly corebankTimestamp: string;
  readonly sortingKey?: string;
  readonly externalReferences?: ExternalReferences;
  readonly bonusInfo?: { readonly amount: DecimalDescription; readonly type: BonusType };
  readonly cardDetails?: CardDetails;
}

export interface TransactionSearchArguments {
  readonly searchString?: string;
  readonly fromDate?: DateString;
  readonly toDate?: DateString;
}

export interface ListTransactionsPayload {
  readonly accountCombinedKey: string;
  readonly numTransPerPage?: number;
  readonly searchArguments?: TransactionSearchArguments;
  readonly applyRegExp?: boolean;
  /** That of the previous page. */
  readonly scrollKey?: string;
  readonly includeCardDetails?: boolean;
  readonly includeCustomizedInfo?: boolean;
  readonly includeSenderInfo?: boolean;
}

export interface ListTransactionsResponse {
  readonly transactionList?: readonly TarnTransaction[];
  /** Missing or empty on the last page. */
  readonly scrollKey?: string;
}

export interface TransactionCommonData {
  readonly transactionCombinedKey: string;
  readonly transactionText: string;
  /** The customer's own text, empty when none is set. */
  readonly customizedText: string;
  readonly transactionAmount?: AmountWithCurrency;
  readonly originalAmount?: AmountWithCurrency;
  readonly availableDate?: DateTimeString;
  readonly bookingDate: DateTimeString;
  readonly originalDate?: DateTimeString;
  readonly valueDate?: DateTimeString;
  readonly createdDate?: DateTimeString;
  readonly transactionType: string;
  readonly isReconciled?: boolean;
}

export interface TransactionOptionalData {
  readonly advisText?: string;
  readonly sendingAccount?: NamedBankAccountNumber;
  readonly sendingAccountNumber?: string;
  readonly receivingAccount?: NamedBankAccountNumber;
  readonly receivingAccountNumber?: string;
  readonly bankArchiveReference?: string;
  readonly paymentReference?: string;
  readonly endToEndReference?: string;
  readonly instructionReference?: string;
  readonly exchangeRate?: DecimalDescription;
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly senderNameAndAddress3?: string;
  readonly senderNameAndAddress4?: string;
  readonly senderNameAndAddress5?: string;
  readonly receiverNameAndAddress1?: string;
  readonly bonusValue?: number;
  readonly currencyMarkUpReference?: number;
  readonly expressPaymentStatus?: ExpressPaymentStatus;
}

export interface TransactionForeignTransferData {
  readonly bic?: string;
  readonly ibanAccountNumber?: string;
  readonly bbanAccountNumber?: string;
  readonly address?: readonly string[];
  readonly bankAddress?: readonly string[];
  readonly foreignNote?: string;
  readonly settledAmount?: AmountWithCurrency;
  readonly originallyOrderedAmount?: AmountWithCurrency;
  readonly exchangeRateExternal?: DecimalDescription;
  readonly feeDeductedByBank1?: AmountWithCurrency;
  readonly feeDeductedByBank2?: AmountWithCurrency;
  readonly feeDeductedByBank3?: AmountWithCurrency;
  readonly feeDeductedByBank4?: AmountWithCurrency;
  readonly feeDeducted?: AmountWithCurrency;
  readonly feeDeductedAccountCurrency?: AmountWithCurrency;
  readonly hasAdditionalInfo?: boolean;
  readonly costType?: ForeignTransferCostType;
}

export interface TransactionDetail {
  readonly commonData: TransactionCommonData;
  readonly optionalData?: TransactionOptionalData;
  readonly signingInformation?: SigningInformation;
  readonly externalReferences?: ExternalReferences;
  readonly cardData?: CardDetails;
  readonly giroData?: {
    readonly giroNumber?: string;
    readonly giroType?: GiroTypeDK | GiroSystemTypeSE;
    readonly ocr?: string;
    readonly kid?: string;
  };
  readonly pbsData?: {
    readonly agreementNumber: string;
    readonly detailedText?: string;
    readonly creditorName?: string;
  };
  readonly foreignTransferData?: TransactionForeignTransferData;
}

export interface UpdateTransactionPayload {
  readonly transactionCombinedKey: string;
  readonly reconciliation?: boolean;
  readonly [field: string]: unknown;
}

export interface UpdateTransactionReconciliationStatusPayload {
  readonly transactionCombinedKey: string;
  readonly reconciled: boolean;
}

export const TransactionReservationPermissions = {
  VIEW: 'View',
} as const;
export type TransactionReservationPermissions =
  (typeof TransactionReservationPermissions)[keyof typeof TransactionReservationPermissions];

export interface TransactionReservation {
  readonly reservationCombinedKey: string;
  readonly accountCombinedKey: string;
  readonly accountAmount?: AmountWithCurrency;
  readonly accountBalance?: AmountWithCurrency;
  readonly nativeAmount?: AmountWithCurrency;
  readonly originalAmount?: AmountWithCurrency;
  readonly sortingKey: number;
  readonly paymentText: string;
  readonly permissions: readonly TransactionReservationPermissions[];
  readonly creationDate: DateTimeString;
  readonly expirationDate: DateTimeString;
}

export interface ListTransactionReservationsResponse {
  readonly reservations?: readonly TransactionReservation[];
}

export interface TransactionReservationDetails {
  readonly transactionText: string;
  readonly creditorAccount: NamedBankAccountNumber;
  readonly debitorAccount?: NamedBankAccountNumber;
  readonly originalAmount: AmountWithCurrency;
  readonly nativeAmount: AmountWithCurrency;
  readonly creationDate: DateTimeString;
  readonly expirationDate: DateTimeString;
}

export interface ListTransactionCombinedPostingsPayload {
  readonly accountCombinedKey: string;
  readonly combinedPostingIdentifier?: string;
  readonly bookingDate?: DateString;
  readonly numberOfTransactionsPerPage?: number;
  readonly scrollKey?: string;
}

/** One posting of a booking that stands for several. */
export interface CombinedPosting {
  readonly id: string;
  readonly transactionCombinedKey?: string;
  readonly bookingDate: DateTimeString;
  readonly valueDate: DateTimeString;
  readonly availableDate: DateTimeString;
  readonly transactionText: string;
  readonly individualText?: string;
  readonly statementText?: string;
  readonly postingAmount?: AmountWithCurrency;
}

export interface ListTransactionCombinedPostingsResponse {
  readonly combinedPostings?: readonly CombinedPosting[];
  /** Present when more postings follow. */
  readonly scrollKey?: string;
}
