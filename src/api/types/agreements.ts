export const AgreementTypes = {
  PRIVATE: 'layout privat',
  BUSINESS: 'layout erhverv',
  UNGDOM: 'layout ungdom',
  FORENING: 'layout forening',
} as const;
export type AgreementTypes = (typeof AgreementTypes)[keyof typeof AgreementTypes];

export const PrimaryOwnerType = {
  UNKNOWN: 'UNKNOWN',
  INDIVIDUAL: 'INDIVIDUAL',
  ORGANISATION: 'ORGANISATION',
} as const;
export type PrimaryOwnerType = (typeof PrimaryOwnerType)[keyof typeof PrimaryOwnerType];

export interface SelfServiceAgreement {
  readonly agreementCombinedKey: string;
  readonly agreementNumber: string;
  readonly agreementKey: string;
  readonly agreementName: string;
  readonly userId: string;
  readonly userKey: string;
  readonly userName: string;
  readonly primaryOwnerName: string;
  readonly primaryOwnerType: PrimaryOwnerType;
  readonly selfServiceLayoutType: AgreementTypes;
  readonly isFavorite: boolean;
  readonly agreementProductCode: string;
  /** Position in the customer's order. */
  readonly sortingKey: number;
  readonly ownedByPersonLoggedIn: boolean;
}

export interface ListSelfServiceAgreementsResponse {
  readonly selfServiceList?: readonly SelfServiceAgreement[];
}

export interface UpdateSelfServiceAgreementsOrderPayload {
  /** Agreement combined keys in the wanted order. */
  readonly agreements: readonly string[];
}
