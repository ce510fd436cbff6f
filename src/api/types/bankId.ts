import type { SigningStatus } from './enums';

export const BankIdNorwayStatus = {
  ACTIVATED: 'ACTIVATED',
  CANCELLED: 'CANCELLED',
  BLOCKED: 'BLOCKED',
  SUSPENDED: 'SUSPENDED',
  RENEW: 'RENEW',
  NOT_ACTIVATED: 'NOT_ACTIVATED',
  PROCESSING: 'PROCESSING',
  ORDERED: 'ORDERED',
  DIGIPASS_ORDERED: 'DIGIPASS_ORDERED',
  REVOKE_PENDING: 'REVOKE_PENDING',
  ACTIVATION_EXPIRED: 'ACTIVATION_EXPIRED',
  SUSPEND_PENDING: 'SUSPEND_PENDING',
  REINSTATE_PENDING: 'REINSTATE_PENDING',
} as const;
export type BankIdNorwayStatus = (typeof BankIdNorwayStatus)[keyof typeof BankIdNorwayStatus];

export const BankIdTypeApp = {
  RENEW: 'RENEW',
  NEW_DEVICE: 'NEW_DEVICE',
} as const;
export type BankIdTypeApp = (typeof BankIdTypeApp)[keyof typeof BankIdTypeApp];

export const BankIdTypeWeb = {
  ANY_DEVICE: 'ANY_DEVICE',
  FILE: 'FILE',
} as const;
export type BankIdTypeWeb = (typeof BankIdTypeWeb)[keyof typeof BankIdTypeWeb];

export const BankIdSELanguageCode = {
  SWE: 'SWE',
  ENG: 'ENG',
} as const;
export type BankIdSELanguageCode = (typeof BankIdSELanguageCode)[keyof typeof BankIdSELanguageCode];

export interface ListBankIdNorwayResponse {
  readonly status: BankIdNorwayStatus;
  readonly name: string;
  readonly birthDate: string;
  readonly issuerBank: string;
  readonly digipassNumber: string;
  readonly validFrom?: string;
  readonly validTo?: string;
  readonly services: string;
  readonly bankId: string;
}

export interface BlockNorwayBankIdPayload {
  readonly bankId: string;
}

export interface OrderBankIdNorwayPayload {
  readonly agreements: readonly string[];
  readonly returnUrl: string;
}

export interface OrderBankIdNorwayResponse {
  /** By which the order can be followed. The bank may leave it out. */
  readonly processId?: string;
}

export interface OrderStatusBankIdNorwayPayload {
  readonly processId: string;
  readonly agreements: readonly string[];
}

export interface OrderStatusBankIdNorwayResponse {
  readonly status: SigningStatus;
  /** Present when the order is ready for signing. */
  readonly signingUrl?: string;
}

export interface GrantBankIdAccessPayload {
  readonly bankIdType: BankIdTypeApp | BankIdTypeWeb;
  readonly languageCode: BankIdSELanguageCode;
}

export interface AcquireBankIdAccessPayload {
  readonly uri: string;
  readonly mobileHardwareId?: string;
}

export interface AcquireBankIdAccessResponse {
  /** A web page for the order, where the app cannot be opened. */
  readonly url: string;
  readonly bankIdLink: string;
  readonly universalLink: string;
}

export interface GetBankIdListAndBlockUrlResponse {
  readonly url: string;
}
