import type { DateString, DateTimeString } from './dates';
import type { GiroData } from './giro';
import type { AmountWithCurrency } from './money';

export const EInvoiceDocumentType = {
  EFAKTURA: 'EFAKTURA',
  EFAKTURA_AVTALEGIRO: 'EFAKTURA_AVTALEGIRO',
  REMINDER: 'REMINDER',
  CREDIT_NOTE: 'CREDIT_NOTE',
  COLLECTION_NOTICE: 'COLLECTION_NOTICE',
  DUNNING: 'DUNNING',
  PAYMENT_REQUEST: 'PAYMENT_REQUEST',
  ENFORCEMENT_WARNING: 'ENFORCEMENT_WARNING',
} as const;
export type EInvoiceDocumentType = (typeof EInvoiceDocumentType)[keyof typeof EInvoiceDocumentType];

export const EInvoiceStatus = {
  UNPAID: 'Unpaid',
  PROCESSED: 'PROCESSED',
  DELETED: 'DELETED',
  IN_BASKET: 'InBasket',
  UNKNOWN: 'Unknown',
} as const;
export type EInvoiceStatus = (typeof EInvoiceStatus)[keyof typeof EInvoiceStatus];

export const EInvoicePermission = {
  REJECT: 'Reject',
  PAY: 'Pay',
  VIEW: 'View',
} as const;
export type EInvoicePermission = (typeof EInvoicePermission)[keyof typeof EInvoicePermission];

export interface EInvoiceParty {
  readonly partyId: string;
  readonly partyType: string;
}

/** A Norwegian e-invoice. */
export interface EInvoice {
  readonly eInvoiceId: string;
  readonly agreementCombinedKey: string;
  readonly notificationDate?: DateTimeString;
  readonly issuer?: { readonly name: string; readonly partyType?: EInvoiceParty };
  readonly receiver?: EInvoiceParty;
  readonly eFakturaReference?: string;
  readonly documentType?: EInvoiceDocumentType;
  readonly status: EInvoiceStatus;
  readonly kid?: string;
  readonly dueDate: DateString;
  readonly amount: AmountWithCurrency;
  readonly minimumAmount?: AmountWithCurrency;
  readonly creditAccountNumber?: string;
  readonly permissions: readonly EInvoicePermission[];
  readonly pdfUrl?: string;
}

/** A Swedish e-invoice. */
export interface EInvoiceSe {
  readonly eInvoiceId: string;
  readonly agreementCombinedKey: string;
  readonly giroData: GiroData;
  readonly amountMayBeChanged?: boolean;
  readonly senderName: string;
  readonly referenceText?: string;
  readonly status: EInvoiceStatus;
  readonly dueDate: DateString;
  readonly amount: AmountWithCurrency;
  readonly permissions: readonly EInvoicePermission[];
  readonly specificationLink?: string;
}

export interface GetEInvoicesPayload {
  readonly agreements: readonly string[];
  readonly statuses?: readonly EInvoiceStatus[];
}

export interface GetEInvoicesResponse {
  readonly eInvoicesNo?: readonly EInvoice[];
  readonly eInvoicesSe?: readonly EInvoiceSe[];
}

export interface GetEInvoicePayload {
  readonly eInvoiceId: string;
  readonly agreementCombinedKey?: string;
  readonly statuses?: readonly EInvoiceStatus[];
}

export type GetEInvoiceResponse =
  | { readonly eInvoice: EInvoice; readonly eInvoiceSe?: undefined }
  | { readonly eInvoiceSe: EInvoiceSe; readonly eInvoice?: undefined };

export interface EInvoiceViewRequest {
  readonly agreementCombinedKey: string;
  readonly id: string;
}

export interface ViewEInvoiceResponse {
  readonly eInvoiceSeUrl?: {
    readonly url: string;
    readonly certificate: string;
    readonly ticket: string;
  };
  readonly eInvoiceNoUrl?: { readonly url: string };
}

export const CreditorConnectionActions = {
  CANCEL: 'Cancel',
} as const;
export type CreditorConnectionActions =
  (typeof CreditorConnectionActions)[keyof typeof CreditorConnectionActions];

export const CreditorConnectionStatus = {
  ACTIVE: 'Active',
  CANCEL: 'CancellationRequested',
} as const;
export type CreditorConnectionStatus =
  (typeof CreditorConnectionStatus)[keyof typeof CreditorConnectionStatus];

export interface EInvoiceSeAgreement {
  readonly agreementCombinedKey: string;
  readonly hasEfakturaAgreement: boolean;
  readonly eGiroAddress?: string;
}

export interface EInvoiceSeCreditor {
  readonly senderName: string;
  readonly refGiroNumber: string;
  readonly infoLink?: string;
}

export interface EInvoiceSeCreditorConnection extends EInvoiceSeCreditor {
  readonly payerNumber: string;
  readonly status: CreditorConnectionStatus;
  readonly availableActions?: readonly CreditorConnectionActions[];
}

/** The back end sends records with missing fields, which their readers drop. */
type Incomplete<T> = { readonly [K in keyof T]?: T[K] };

export interface ListEInvoiceSeAgreementsResponse {
  readonly agreements?: readonly Incomplete<EInvoiceSeAgreement>[];
}

export interface ListEInvoiceSeCreditorsResponse {
  readonly creditors?: readonly Incomplete<EInvoiceSeCreditor>[];
}

export interface ListEInvoiceSeAgreementCreditorsResponse {
  readonly creditorConnections?: readonly Incomplete<EInvoiceSeCreditorConnection>[];
}

export interface EInvoiceSeSignupLink {
  readonly signUpLink: string;
  readonly useTicket: boolean;
  readonly ticket: string;
}

export const EinvoiceCreditorStatus = {
  BLOCKED: 'Blocked',
  UNBLOCKED: 'Unblocked',
} as const;
export type EinvoiceCreditorStatus =
  (typeof EinvoiceCreditorStatus)[keyof typeof EinvoiceCreditorStatus];

export interface EinvoiceReceiver {
  readonly isAutomaticEInvoiceActive: boolean;
  readonly emailAddress: string;
  readonly phone?: string;
  readonly notification?: {
    readonly isEmailOnDelivery: boolean;
    readonly isSmsOnDelivery: boolean;
    readonly isSmsOnDueDate: boolean;
  };
  readonly firstName?: string;
  readonly lastName?: string;
  readonly address?: {
    readonly firstAddressLine: string;
    readonly secondAddressLine?: string;
    readonly postalCode: string;
    readonly city: string;
    readonly countryCode: string;
  };
}

/** A Norwegian customer's registration as receiver of e-invoices. */
export interface EinvoiceAgreement {
  readonly agreementCombinedKey: string;
  readonly isSignedUp: boolean;
  readonly primaryOwnerName: string;
  readonly receiver?: EinvoiceReceiver;
}

export interface ListEinvoiceAgreementsResponse {
  readonly agreements?: readonly EinvoiceAgreement[];
}

export interface EinvoiceCreditor {
  readonly identifier: string;
  readonly name: string;
  readonly status: EinvoiceCreditorStatus;
}

export interface EinvoiceCreditorBlockPayload {
  readonly agreementCombinedKey: string;
  readonly block: boolean;
  readonly creditorIdentifier: string;
}

export interface CreateEinvoiceAgreementPayload {
  readonly agreementCombinedKey: string;
  readonly emailAddress?: string;
  readonly mobileNumber?: string;
  readonly emailNotifications?: boolean;
}

export interface UpdateEInvoiceAgreementPayload extends CreateEinvoiceAgreementPayload {
  readonly enableEInvoices?: boolean;
}
