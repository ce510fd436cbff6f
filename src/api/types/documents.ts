import type { DateString, DateTimeString } from './dates';
import type { DocumentStatus, MimeTypes, SignedDocumentFormat, SignedDocumentType } from './enums';
import type { MimeType } from './MimeType';
import type { AmountWithCurrency } from './money';
import type { ResponseHeader } from './selfService';

export interface ListSignedDocumentsPayload {
  readonly agreements: readonly string[];
  readonly filter: {
    readonly documentTypes: readonly SignedDocumentType[];
    readonly startDate?: DateString;
  };
}

export interface SignedDocumentListItem {
  readonly documentKey: string;
  readonly name: string;
  readonly createdDate: DateString;
  readonly statusDto: DocumentStatus;
  readonly type: SignedDocumentType;
  readonly amount?: AmountWithCurrency;
  readonly owner?: string;
  readonly documentMimeType?: MimeType;
  readonly mimeType?: MimeTypes;
}

export interface ListSignedDocumentsResponse {
  readonly documents: readonly SignedDocumentListItem[];
}

export interface SignedDocumentFileBase64 {
  readonly documentFormat: typeof SignedDocumentFormat.BASE_64;
  readonly documentBase64: {
    readonly content: string;
    /** A `MimeType`, or one that the app cannot show. */
    readonly mimeType: string;
    readonly fileName: string;
  };
}

export interface SignedDocumentFileGetUrl {
  readonly documentFormat: typeof SignedDocumentFormat.GET_URL;
  readonly documentGetUrl: { readonly url: string };
}

export interface SignedDocumentFilePostUrl {
  readonly documentFormat: typeof SignedDocumentFormat.POST_URL;
  readonly documentPostUrl: {
    readonly url: string;
    readonly payload: readonly { readonly key: string; readonly value: string }[];
  };
}

export type SignedDocumentFile =
  SignedDocumentFileBase64 | SignedDocumentFileGetUrl | SignedDocumentFilePostUrl;

export const DocumentPackageStatus = {
  UNSIGNED: 'UNSIGNED',
  SIGNED_COMPLETE: 'SIGNED_COMPLETE',
  SIGNED_WAITING_OTHER: 'SIGNED_WAITING_OTHER',
  SIGNED_PROCESSING: 'SIGNED_PROCESSING',
  ERROR: 'ERROR',
  EXPIRED: 'EXPIRED',
} as const;
export type DocumentPackageStatus =
  (typeof DocumentPackageStatus)[keyof typeof DocumentPackageStatus];

export const DocumentPackageUserAction = {
  SIGN: 'SIGN',
  READ: 'READ',
} as const;
export type DocumentPackageUserAction =
  (typeof DocumentPackageUserAction)[keyof typeof DocumentPackageUserAction];

export const DocumentPackageSigningProof = {
  PADES: 'pades',
  BIDXML: 'bidxml',
} as const;
export type DocumentPackageSigningProof =
  (typeof DocumentPackageSigningProof)[keyof typeof DocumentPackageSigningProof];

export interface DocumentPackage {
  readonly documentPackageId: string;
  readonly title: string;
  readonly transferDate: DateTimeString;
  readonly signedDate?: DateTimeString;
  readonly status: DocumentPackageStatus;
  readonly signingProofType: DocumentPackageSigningProof;
  readonly userAction: DocumentPackageUserAction;
}

export interface SigningCase {
  readonly caseId: string;
  readonly title?: string;
  readonly receivedDate?: DateTimeString;
  readonly documentPackageList?: readonly DocumentPackage[];
}

export interface ListSigningCasesResponse {
  readonly listSigningCasesResponse?: {
    readonly responseHeader?: ResponseHeader;
    readonly caseList?: readonly SigningCase[];
  };
}

export interface CreateSigningLinkPayload {
  readonly documentPackageIdList: readonly string[];
  readonly redirectUrl: string;
}

export interface CreateSigningLinkResponse {
  readonly createSigningLinkResponse: {
    /** Base64 text of the address. */
    readonly signingLink: string;
  };
}
