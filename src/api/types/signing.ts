import type { BankAccountNumber, NamedBankAccountNumber } from './accounts';
import type { SigningOperationError, SigningOperationReceiptItemType } from './enums';
import type { AmountWithCurrency } from './money';

export const BundleAuthorizationStatus = {
  WAITING_FOR_SIGNING: 'WAITING_FOR_SIGNING',
  WAITING_FOR_OTP: 'WAITING_FOR_OTP',
  COMPLETED: 'COMPLETED',
  CREATED: 'CREATED',
} as const;
export type BundleAuthorizationStatus =
  (typeof BundleAuthorizationStatus)[keyof typeof BundleAuthorizationStatus];

export const BundleAuthorizationPermission = {
  APPROVE: 'Approve',
  DELETE: 'Delete',
} as const;
export type BundleAuthorizationPermission =
  (typeof BundleAuthorizationPermission)[keyof typeof BundleAuthorizationPermission];

export const SigningBundleAuthorizations = {
  SIGN: 'Sign',
  OTP: 'Otp',
} as const;
export type SigningBundleAuthorizations =
  (typeof SigningBundleAuthorizations)[keyof typeof SigningBundleAuthorizations];

export const SignableBundleVersion = {
  VERSION_1: 'v1',
  VERSION_2: 'v2',
} as const;
export type SignableBundleVersion =
  (typeof SignableBundleVersion)[keyof typeof SignableBundleVersion];

export const OutboxPaymentStatus = {
  COMPLETED: 'COMPLETED',
  CREATED: 'CREATED',
  WAITING_FOR_SIGNING: 'WAITING_FOR_SIGNING',
  WAITING_FOR_1ST_SIGNING: 'WAITING_FOR_1ST_SIGNING',
  WAITING_FOR_2ND_SIGNING: 'WAITING_FOR_2ND_SIGNING',
  WAITING_FOR_OTP: 'WAITING_FOR_OTP',
  WAITING_FOR_OTP_AND_SIGNING: 'WAITING_FOR_OTP_AND_SIGNING',
  TRIED: 'TRIED',
  UNKNOWN: 'UNKNOWN',
  UNDER_ESTABLISHMENT: 'UNDER_ESTABLISHMENT',
  EXPIRED: 'EXPIRED',
  APPROVED: 'APPROVED',
  BEEING_PROCESSED: 'BEEING_PROCESSED',
  FORCED_STOP: 'FORCED_STOP',
  NO_ANSWER_EXT: 'NO_ANSWER_EXT',
  READY_FOR_SEND: 'READY_FOR_SEND',
  REVIVED: 'REVIVED',
  SETTLED: 'SETTLED',
  SIGNED: 'SIGNED',
  SYSTEM_DELETED: 'SYSTEM_DELETED',
  COMPLETED_W_ERROR: 'COMPLETED_W_ERROR',
  REJECTED: 'REJECTED',
  CORRECTED: 'CORRECTED',
} as const;
export type OutboxPaymentStatus = (typeof OutboxPaymentStatus)[keyof typeof OutboxPaymentStatus];

export interface Signer {
  readonly name: string;
  readonly number?: string;
}

export interface SigningInformation {
  readonly creator?: Signer;
  readonly approver?: Signer;
  readonly secondApprover?: Signer;
}

/** A change that waits for the customer's signature. */
export interface SigningBundleOperation {
  /** An operation without it cannot be approved. */
  readonly uri?: string;
  readonly agreement?: string;
  /** `BundleAuthorizationPermission`s, and others that the changed record may have. */
  readonly permissions?: readonly string[];
  /** A `BundleAuthorizationStatus`, or the state of the changed record. */
  readonly status: string;
}

export interface ApprovableSigningBundleOperations {
  readonly bundleOperationsToApprove?: readonly SigningBundleOperation[];
  readonly outboxCombinedKey: string;
}

/** The answer of the older payment and approval calls. */
export interface LegacySignableBundle {
  readonly bundleId?: string;
  readonly bundleStatus?: string;
  readonly paymentStatus?: string;
  readonly requestIdType?: string;
}

export interface CreateSigningBundlePayload {
  readonly operations: readonly SigningBundleOperation[];
}

export interface CreateSigningBundleResponse {
  readonly requestId: string;
  readonly requestIdType: string;
  readonly isCompleted: boolean;
  /** In the order in which they are carried out. */
  readonly requiredAuthorizations: readonly SigningBundleAuthorizations[];
}

/** The one form of a bundle that the signing flow works on. */
export interface SignableBundle extends CreateSigningBundleResponse {
  readonly version: SignableBundleVersion;
  readonly status?: string;
}

export type Signable =
  | SignableBundle
  | LegacySignableBundle
  | ApprovableSigningBundleOperations
  | SigningBundleOperation
  | readonly SigningBundleOperation[];

export interface PaymentsFileBundleReceiptItem {
  readonly paymentsFileKey: string;
  readonly agreementCombinedKey: string;
  readonly createdTimestamp: string;
  readonly expireTimestamp: string;
  readonly fileType: string;
  readonly fileName: string;
  readonly agreement: string;
  readonly noOfPayments: number;
  readonly status: OutboxPaymentStatus;
  readonly currencyTotals?: readonly AmountWithCurrency[];
}

/** The outcome of one signed operation; which fields it has depends on the kind of operation. */
export interface SigningExecutionResult
  extends Partial<Omit<PaymentsFileBundleReceiptItem, 'status'>> {
  readonly status?: OutboxPaymentStatus;
  readonly error?: string;
  readonly reason?: string;
  readonly errorMessage?: string;
  readonly errorType?: SigningOperationError | '';
  readonly errorCode?: string;
  readonly from?: SigningReceiptAccount;
  readonly to?: SigningReceiptAccount | string;
  readonly paymentDate?: string;
  readonly date?: string;
  readonly originalAmount?: AmountWithCurrency;
  readonly nativeAmount?: AmountWithCurrency;
  readonly amountLimit?: number;
  readonly giroNumber?: string;
  readonly giroType?: string;
  readonly ocr?: string;
  readonly kid?: string;
  readonly advisText?: string;
  readonly transactionNoteSender?: string;
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly senderNameAndAddress3?: string;
  readonly senderNameAndAddress4?: string;
  readonly senderNameAndAddress5?: string;
  readonly type?: string;
}

export interface SigningReceiptAccount extends Partial<NamedBankAccountNumber> {
  readonly bankAccountNumber?: BankAccountNumber;
}

export interface SigningOperationReceiptItem {
  readonly isSuccess: boolean;
  readonly type: SigningOperationReceiptItemType;
  readonly executionResult: SigningExecutionResult;
}

export interface GetSigningBundleReceiptResponse {
  readonly items?: readonly (Omit<SigningOperationReceiptItem, 'executionResult'> & {
    readonly executionResult?: SigningExecutionResult;
  })[];
}

/** Holds one of `moneyTransfer`, `foreignTransfer` and `giroPayment`. */
export interface OutboxBundleReceiptItem {
  readonly status: OutboxPaymentStatus;
  /** Empty when the payment succeeded. */
  readonly reason: string;
  readonly paymentDate: string;
  readonly paymentExpireDate: string;
  readonly nativeAmount: AmountWithCurrency;
  readonly originalAmount: AmountWithCurrency;
  readonly moneyTransfer?: {
    readonly advisText: string;
    readonly creditAccount?: BankAccountNumber;
  };
  readonly foreignTransfer?: {
    readonly recipient?: {
      readonly accountNumber: string;
      readonly bank: { readonly bicSwift: string };
    };
    readonly messageToPayee: string;
  };
  readonly giroPayment?: {
    readonly giroData?: { readonly giroNumber: string; readonly advisText: string };
  };
}

export interface OutboxBundleReceipt {
  readonly bundleId: string;
  readonly outboxItems?: readonly (Omit<OutboxBundleReceiptItem, 'reason'> & {
    readonly reason?: string;
  })[];
  readonly paymentsFileItems?: readonly PaymentsFileBundleReceiptItem[];
}

/** A transfer between own accounts, which is carried out without the signing service. */
export interface InternalTransferOutboxReceiptItem {
  readonly type: 'internalTransferOutbox';
  readonly leftText: string;
  readonly leftSubText: string;
  readonly rightText: string;
  readonly rightSubText: string;
  readonly status?: string;
  /** Why it was refused. */
  readonly errorMessage?: string;
}

export type ReceiptItem =
  | SigningOperationReceiptItem
  | OutboxBundleReceiptItem
  | PaymentsFileBundleReceiptItem
  | InternalTransferOutboxReceiptItem;

export interface SigningBundleReceipt {
  readonly succeeded: readonly ReceiptItem[];
  readonly rejected: readonly ReceiptItem[];
}

export interface VerifyOtpResponse {
  readonly isOtpValid: boolean;
  readonly paymentStatus?: string;
}

export interface GenerateNextOtpMessageResponse {
  readonly isSent: boolean;
  readonly notificationId: string;
}

export interface InitSignPayload {
  readonly language: string;
  readonly mobile: boolean;
  readonly requestId: string;
  readonly requestIdType: string;
  readonly urlScheme: string;
  readonly signingRedirectUrl: string;
  readonly state: string;
}

export interface InitSignResponse {
  readonly signingUrl: string;
}
