import type { LabelMapping } from '~/content/labels/getLabelMapping';

type BankIdTextKey =
  | 'informationText'
  | 'informationReadMoreButton'
  | 'readMoreUrl'
  | 'detailsName'
  | 'detailsBirthDate'
  | 'detailsStatus'
  | 'detailsIssuerBank'
  | 'detailsDigipassNumber'
  | 'detailsValidPeriod'
  | 'dialogBlockBankIdButton'
  | 'dialogBlockBankIdHeader'
  | 'dialogBlockBankIdBody'
  | 'dialogBlockBankIdButtonReject'
  | 'dialogBlockBankIdButtonAccept'
  | 'noBankIdInBankCardTitle'
  | 'noBankIdInBankCardBody'
  | 'noBankIdInBankCardOrderFeatureDisabledBody'
  | 'noBankIdInBankCardButtonText'
  | 'renewCardTitle'
  | 'renewCardBody'
  | 'renewCardButtonText'
  | 'listAndBlockBankIdCardTitle'
  | 'listAndBlockBankIdCardBody'
  | 'listAndBlockBankIdCardButtonText';

export type BankIdLabels = Record<BankIdTextKey, string> & {
  bankIdNoStatus?: readonly LabelMapping[];
};
