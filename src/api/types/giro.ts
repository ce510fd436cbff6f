import type { GiroSystemTypeSE, GiroTypeDK } from './enums';
import type { ResponseHeader } from './selfService';

/** What a payment slip says; each country has its own fields. */
export interface GiroData {
  readonly giroNumber: string;
  readonly giroType?: GiroTypeDK | GiroSystemTypeSE;
  readonly ocr?: string;
  readonly kid?: string;
  readonly advisText?: string;
}

export const OcrCodeValues = {
  OCR_NOT_ALLOWED_MESSAGE_OPTIONAL: 'OcrNotAllowedMessageOptional',
  EITHER_OCR_OR_MESSAGE_REQUIRED: 'EitherOcrOrMessageRequired',
  OCR_MANDATORY: 'OcrMandatory',
} as const;
export type OcrCodeValues = (typeof OcrCodeValues)[keyof typeof OcrCodeValues];

export interface GetGiroCreditorDenmarkDetailsPayload {
  readonly giroNumber: string;
  readonly giroType: GiroTypeDK;
}

export interface GetGiroCreditorDenmarkDetailsResponse {
  readonly success: boolean;
  readonly result?: { readonly creditorName?: string };
}

export interface GetGiroCreditorSwedenDetailsPayload {
  readonly giroNumber: string;
  readonly giroType: GiroSystemTypeSE;
}

export interface GetGiroCreditorSwedenDetailsResponse {
  readonly success: boolean;
  readonly result?: { readonly creditorName?: string; readonly ocrCode?: OcrCodeValues };
}

export interface GiroNumberDKInformation {
  readonly cardType: GiroTypeDK;
}

export interface GiroNumberSEInformation {
  readonly giroSystemType: GiroSystemTypeSE;
}

export const NOGiroValidationAction = {
  KID_REQUIRED: 0,
  KID_NOT_REQUIRED: 1,
  /** The receiver is unknown to the KID table. */
  CUSTOMER_NOT_IN_KID_TABLE: 2,
} as const;
export type NOGiroValidationAction =
  (typeof NOGiroValidationAction)[keyof typeof NOGiroValidationAction];

export interface NOGiroValidationResult {
  readonly accountNumber: string;
  readonly validationAction: NOGiroValidationAction;
  readonly accountNumberInformationName?: string;
}

export interface ValidateNorwegianAccountNumberPayload {
  readonly accountNumber: string;
}

export interface ValidateNorwegianAccountNumberResponse {
  readonly validateNorwegianAccountNumberResponse: {
    readonly responseHeader?: ResponseHeader;
    readonly accountNumberInformation: {
      readonly name: string;
      readonly isKidRequired: boolean;
    };
  };
}
