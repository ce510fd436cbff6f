import type { BankAccountNumber } from './accounts';
import type { DateTimeString } from './dates';
import type { GiroTypeDK, ReasonCode } from './enums';
import type { AmountWithCurrency } from './money';
import type { OutboxPaymentStatus, SigningBundleOperation, SigningInformation } from './signing';

export const FilePaymentPermission = {
  VIEW: 'View',
  DELETE: 'Delete',
  APPROVE: 'Approve',
  SPLIT: 'Split',
  EDIT: 'Edit',
} as const;
export type FilePaymentPermission =
  (typeof FilePaymentPermission)[keyof typeof FilePaymentPermission];

export const PaymentFilePaymentStatusCode = {
  ACCP: 'ACCP',
  ACWC: 'ACWC',
  RJCT: 'RJCT',
} as const;
export type PaymentFilePaymentStatusCode =
  (typeof PaymentFilePaymentStatusCode)[keyof typeof PaymentFilePaymentStatusCode];

export interface ListPaymentsFilesOperationsPayload {
  readonly agreements: readonly string[];
}

/** A payments file that waits for the customer. */
export interface PaymentsFileOperation {
  readonly operationId: string;
  readonly processIdentifier: string;
  readonly agreement: string;
  readonly agreementCombinedKey?: string;
  readonly uri: string;
  readonly fileName?: string;
  readonly fileType?: string;
  readonly noOfPayments?: number;
  readonly createdTimestamp: DateTimeString;
  readonly expireTimestamp?: DateTimeString;
  readonly updatedBy?: string;
  readonly currencyTotals?: readonly AmountWithCurrency[];
  readonly permissions?: readonly FilePaymentPermission[];
  readonly status: OutboxPaymentStatus;
}

export interface ListPaymentsFilesOperationsResponse {
  readonly operations: readonly PaymentsFileOperation[];
}

export interface RejectPaymentsFileOperationPayload {
  readonly agreementCombinedKey: string;
  readonly operationId: string;
}

export interface PaymentsFileProcessDetailsPayload {
  readonly agreementCombinedKey: string;
  readonly paymentsFileProcessIdentifier: string;
}

/** One payment of a payments file. */
export interface PaymentsFilePayment {
  readonly paymentId: string;
  readonly paymentDate: DateTimeString;
  readonly amount: AmountWithCurrency;
  readonly debitAccount?: string;
  readonly debitBankAccountNumber?: BankAccountNumber;
  readonly debitGiroNumber?: string;
  readonly creditAccount?: string;
  readonly creditBankAccountNumber?: BankAccountNumber;
  readonly creditGiroNumber?: string;
  readonly creditIbanAccountNumber?: string;
  readonly creditorName?: string;
  readonly creditorReference?: {
    readonly kid?: string;
    readonly ocr?: string;
    readonly giroType?: GiroTypeDK;
  };
  readonly ownText?: string;
  readonly shortText?: string;
  readonly longText?: string;
  readonly advisTextLines?: readonly string[];
  readonly status: PaymentFilePaymentStatusCode;
  readonly statusDescription?: string;
  readonly reasonCode?: ReasonCode;
  readonly reasonCodeAdditionalInfo?: string;
}

export interface PaymentsFileProcessDetails {
  readonly fileIdentifier: string;
  readonly accountSummaries: readonly {
    readonly accountNumber: string;
    readonly bankAccountNumber: BankAccountNumber;
    readonly currency: string;
    readonly numberOfPayments: number;
    readonly sumOfPayments: number;
  }[];
  readonly payments?: readonly PaymentsFilePayment[];
  readonly signing?: SigningInformation;
}

export interface PaymentsFileProcess {
  readonly identifier: string;
  readonly agreementCombinedKey: string;
  readonly name: string;
  readonly format: string;
  readonly createdAt: DateTimeString;
  readonly size: number;
  readonly detailsAvailable: boolean;
  readonly hasValidationErrors: boolean;
}

export interface PaymentsFileAgreement {
  readonly agreementCombinedKey: string;
  readonly ownerName: string;
}

export interface BatchPaymentEventStateWithSigningOrdinal {
  readonly ordinal: string;
  readonly firstApproverSubject?: string;
  readonly firstApproverUserIdentifier?: string;
  readonly firstApproverAgreementIdentifier?: string;
  readonly firstApproverUserName?: string;
  readonly secondApproverSubject?: string;
  readonly secondApproverUserIdentifier?: string;
  readonly secondApproverAgreementIdentifier?: string;
  readonly secondApproverUserName?: string;
}

export interface BatchPaymentEventStateWithDetails {
  readonly details: readonly {
    readonly statusIsoCode: string;
    readonly statusDescription: string;
    readonly statusDetails: string;
    readonly scope: string;
    readonly reference: string;
  }[];
}

export type BatchPaymentEventState =
  BatchPaymentEventStateWithSigningOrdinal | BatchPaymentEventStateWithDetails;

export interface BatchPaymentEvent {
  readonly id: string;
  readonly typeName: string;
  readonly completedUtc: DateTimeString;
  readonly createdUtc: DateTimeString;
  readonly state: BatchPaymentEventState;
}

export interface BatchPayment {
  readonly id: string;
  readonly agreementCombinedKey: string;
  readonly fileFormat: string;
  readonly fileName: string;
  readonly fileSize: number;
  readonly fileId: string;
  readonly events: readonly BatchPaymentEvent[];
}

export interface EditPaymentsFileResponse extends SigningBundleOperation {
  readonly paymentsFileProcessId: string;
}

export interface SplitPaymentsFilePart {
  readonly paymentsFileProcessId: string;
  readonly paymentsFileOperation: SigningBundleOperation;
}

export interface SplitPaymentsFileResponse {
  readonly primaryPaymentsFileProcess: SplitPaymentsFilePart;
  readonly secondaryPaymentsFileProcess: SplitPaymentsFilePart;
}
