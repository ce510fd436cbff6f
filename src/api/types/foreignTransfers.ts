import type { DateString, DateTimeString } from './dates';
import type { PaymentAction } from './payments';
import type { ExternalReferences } from './transactions';

export const TransferPriority = {
  ORDINARY: 'Ordinary',
  URGENT: 'Urgent',
} as const;
export type TransferPriority = (typeof TransferPriority)[keyof typeof TransferPriority];

export const CostType = {
  SHARED: 'Shared',
  SENDERPAYS: 'SenderPays',
  RECEIVERPAYS: 'ReceiverPays',
} as const;
export type CostType = (typeof CostType)[keyof typeof CostType];

/** The cost type of a booked transfer. */
export const ForeignTransferCostType = {
  NONE: 'None',
  RECEIVER_PAYS: 'ReceiverPays',
  SHARED: 'Shared',
  SENDER_PAYS: 'SenderPays',
} as const;
export type ForeignTransferCostType =
  (typeof ForeignTransferCostType)[keyof typeof ForeignTransferCostType];

export const TransferType = {
  EURO_TRANSFER: 'EuroTransfer',
  OTHER_TRANSFER: 'OtherTransfer',
} as const;
export type TransferType = (typeof TransferType)[keyof typeof TransferType];

export interface ForeignBank {
  readonly name?: string;
  readonly address?: readonly string[];
  readonly countryCode?: string;
  readonly bankCode?: string;
  /** Sent as null, it says that there is none. */
  readonly bicSwift?: string | null;
}

export interface ForeignTransferRecipient {
  readonly accountNumber?: string;
  readonly name?: string;
  readonly address?: readonly string[];
  readonly countryCode?: string;
  readonly bank?: ForeignBank;
}

export interface ForeignTransfer {
  readonly amount?: number;
  readonly currencyCode?: string;
  readonly clearingCode?: string;
  /** Combined key of the account paid from. */
  readonly debitor?: string;
  readonly costType?: CostType;
  readonly messageToPayee?: string;
  readonly receiverName?: string;
  readonly updateReceiver?: boolean;
  readonly ownText?: string;
  readonly paymentCode?: string;
  readonly paymentCodeMessage?: string;
  readonly transferDate?: DateString;
  readonly transferPriority?: TransferPriority;
  readonly receiverId?: number;
  readonly recipient?: ForeignTransferRecipient;
  readonly outboxCombinedKey?: string;
  readonly externalReferences?: ExternalReferences;
}

export interface ValidateForeignTransferPayload {
  readonly foreignTransfer: ForeignTransfer;
}

export interface CreateForeignTransferPayload {
  readonly action: PaymentAction;
  readonly foreignTransfer: ForeignTransfer;
  readonly acceptDuplicate?: boolean;
}

export interface ForeignTransferFee {
  readonly currencyCode?: string;
  /** Missing where only a percentage is charged. */
  readonly flatRate?: number;
  readonly percentualRate?: number;
}

export interface ForeignTransferOption<T = string> {
  readonly value: T;
  readonly isDefault?: boolean;
  readonly fee?: ForeignTransferFee;
}

export interface ForeignTransferOptions {
  readonly transferPriority: readonly ForeignTransferOption<TransferPriority>[];
  readonly costType: readonly ForeignTransferOption<CostType>[];
  readonly currencyCode: readonly ForeignTransferOption[];
  readonly paymentCode: readonly ForeignTransferOption[];
  readonly clearingCode: readonly ForeignTransferOption[];
  readonly blacklistedCountries: readonly ForeignTransferOption[];
}

export interface ForeignTransferFieldRule {
  readonly isEnabled: boolean;
  readonly isRequired?: boolean;
  /** Fixed text that precedes the typed code. */
  readonly codeConstantPart?: string;
}

export interface ForeignTransferRules {
  readonly isIban: boolean;
  readonly isSepa?: boolean;
  readonly bankCode: ForeignTransferFieldRule;
  readonly paymentCode: ForeignTransferFieldRule;
  readonly clearingCode: ForeignTransferFieldRule;
}

export interface ForeignTransferError {
  /** The field's dotted path ("recipient.bank.address"). */
  readonly field: string;
  readonly code: string;
}

export interface ValidateForeignTransferResponse {
  readonly foreignTransfer: ForeignTransfer;
  readonly options: ForeignTransferOptions;
  /** May be missing, whether the transfer is valid or not. */
  readonly errors?: readonly ForeignTransferError[];
  readonly rules: ForeignTransferRules;
  readonly feeEstimate?: {
    readonly totalAmountInAccountCurrency: {
      readonly value: number;
      readonly currencyCode: string;
    };
  };
}

export interface ForeignTransferDay {
  readonly date: DateString | DateTimeString;
  /** Empty when no foreign transfer is carried out that day. */
  readonly transferPriorities?: readonly TransferPriority[];
  readonly isBankDay: boolean;
}

export interface ListForeignTransferDaysPayload {
  readonly minDate: DateString;
  readonly maxDate: DateString;
}

export interface ValidateFutureForeignPaymentPayload {
  readonly futurePaymentCombinedKey: string;
  readonly amount?: number;
  readonly currencyCode?: string;
  readonly debitAccountCombinedKey?: string;
  readonly messageToPayee?: string;
  readonly paymentCode?: string;
  readonly paymentCodeMessage?: string;
  readonly transferDate?: DateString;
  readonly transferPriority?: TransferPriority;
}

export interface UpdateFutureForeignPaymentPayload extends ValidateFutureForeignPaymentPayload {
  readonly acceptDuplicate: boolean;
}

export interface PayFromAccountAbroadValidation {
  readonly foreignTransfer: ForeignTransfer;
  readonly errors: readonly ForeignTransferError[];
  readonly options: Pick<
    ForeignTransferOptions,
    'costType' | 'blacklistedCountries' | 'currencyCode'
  >;
  readonly rules: Pick<ForeignTransferRules, 'isIban' | 'bankCode'>;
}

export interface SwiftAccountHeader {
  readonly agreementCombinedKey: string;
  readonly swiftAccount: string;
  readonly receptionTimeStamp: DateTimeString;
  readonly currencyCode: string;
  readonly closingBalance: number;
}

export interface SwiftPosting {
  readonly listOwnerText: readonly string[];
  readonly ownerReference: string;
  readonly stmntAmt: number;
  readonly suppliedText: string;
  readonly typeId: string;
  readonly valueDate: string;
}

export interface ListSwiftAccountTransactionsResponse {
  readonly agreementCombinedKey: string;
  readonly swiftAccount: string;
  readonly currencyCode: string;
  readonly openBalance: number;
  readonly openBalanceDate: string;
  readonly closingBalance: number;
  readonly closingBalanceDate: string;
  readonly closingAvailBalance: number;
  readonly closingAvailBalanceDate: string;
  readonly postings: readonly SwiftPosting[];
}
