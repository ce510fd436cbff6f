import { getCombinedAccountNameAndNumber } from '~/api/queries/accounts/accountGroups';
import type { BankAccountNumber } from '~/api/types/accounts';
import { PaymentAgreementStatus } from '~/api/types/enums';
import type {
  AutoGiroAgreementDetails,
  AvtaleGiroAgreementDetails,
  BsAgreementDetails,
  DebitorAccount,
} from '~/api/types/paymentAgreements';
import type { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping } from '~/content/labels/getLabelMapping';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import {
  type AutoGiroStatusLabels,
  autoGiroStatusLabelIds,
} from '../shared/paymentAgreementStatusLabels';

export type Formats = Pick<
  ReturnType<typeof useIntl>,
  'formatAccountAndClearingNumber' | 'formatShortDate'
>;

const bsStatusLabelIds = {
  [PaymentAgreementStatus.ACTIVE]: 'agreementStatusActive',
  [PaymentAgreementStatus.AGREEMENT_CREATE_DENIED]: 'agreementStatusAgreementCreateDenied',
  [PaymentAgreementStatus.AGREEMENT_CREATE_IN_PROGRESS]: 'agreementStatusAgreementCreateInProgress',
  [PaymentAgreementStatus.AGREEMENT_DELETE_ACCEPTED]: 'agreementStatusAgreementDeleteAccepted',
  [PaymentAgreementStatus.AGREEMENT_DELETE_DENIED]: 'agreementStatusAgreementDeleteDenied',
  [PaymentAgreementStatus.AGREEMENT_DELETE_IN_PROGRESS]: 'agreementStatusAgreementDeleteInProgress',
  [PaymentAgreementStatus.DEBIT_ACCOUNT_CHANGE_ACCEPTED]:
    'agreementStatusDebitAccountChangeAccepted',
  [PaymentAgreementStatus.DEBIT_ACCOUNT_CHANGE_DENIED]: 'agreementStatusDebitAccountChangeDenied',
  [PaymentAgreementStatus.DEBIT_ACCOUNT_CHANGE_IN_PROGRESS]:
    'agreementStatusDebitAccountChangeInProgress',
  [PaymentAgreementStatus.PAYMENT_REFUSE_ACCEPTED]: 'agreementStatusPaymentRefuseAccepted',
  [PaymentAgreementStatus.PAYMENT_REFUSE_DENIED]: 'agreementStatusPaymentRefuseDenied',
  [PaymentAgreementStatus.PAYMENT_REFUSE_IN_PROGRESS]: 'agreementStatusPaymentRefuseInProgress',
} as const;

type Term =
  | 'agreementOwnerName'
  | 'agreementDetailsStatus'
  | 'pbsAgreementNumber'
  | 'debitorAccountName'
  | 'pbsDebitorGroupNumber'
  | 'pbsCreditorIdentification'
  | 'pbsCustomerNumber'
  | 'paymentDate'
  | 'receiver'
  | 'debitorPaymentNumber'
  | 'creditorCorporateIdNumber'
  | 'paymentType'
  | 'creditorName'
  | 'creditorAddress'
  | 'creditorPhoneNumber'
  | 'debitorSsn'
  | 'amountLimit'
  | 'kid'
  | 'ownText'
  | 'notifications'
  | 'paymentAppliesFrom'
  | 'paymentAppliesTo';

export type DetailLabels = Readonly<
  Record<
    | Term
    | 'notificationsActivated'
    | 'notificationsDeactivated'
    | (typeof bsStatusLabelIds)[keyof typeof bsStatusLabelIds],
    string
  >
>;

export const describeNumber = (number: BankAccountNumber | undefined, formats: Formats) =>
  number ? formats.formatAccountAndClearingNumber(number.accountNumber, number.clearingNumber) : '';

export const describeDebitor = (debitor: DebitorAccount | undefined, formats: Formats) =>
  debitor
    ? getCombinedAccountNameAndNumber(
        debitor.accountName,
        describeNumber(debitor.bankAccountNumber, formats),
      )
    : '';

type Row = readonly [term: Term, detail: string | number | readonly string[] | undefined];

const toDetails = (labels: DetailLabels, rows: readonly Row[]): readonly DescriptionListItem[] =>
  rows.flatMap(([term, detail]) =>
    detail === undefined
      ? []
      : [
          {
            term: labels[term],
            detail: typeof detail === 'number' ? String(detail || '') : detail,
          },
        ],
  );

const getStatusLabel = <Id extends string>(
  ids: Readonly<Record<string, Id>>,
  labels: Readonly<Record<Id, string>>,
  status?: string,
) =>
  status
    ? getLabelMapping(
        Object.entries(ids).map(([key, id]) => ({ key, label: labels[id] })),
        status,
      )
    : undefined;

export const getBsAgreementDetailsInformation = (
  details: BsAgreementDetails,
  formats: Formats,
  labels: DetailLabels,
) =>
  toDetails(labels, [
    ['agreementOwnerName', details.agreementOwnerName],
    [
      'agreementDetailsStatus',
      getStatusLabel(bsStatusLabelIds, labels, details.agreementDetailsStatus),
    ],
    ['pbsAgreementNumber', details.pbsAgreementNumber],
    ['debitorAccountName', describeDebitor(details.debitorAccount, formats)],
    ['pbsDebitorGroupNumber', details.pbsDebitorGroupNumber],
    ['pbsCreditorIdentification', details.pbsCreditorIdentification],
    ['pbsCustomerNumber', details.pbsCustomerNumber],
    ['paymentDate', details.paymentDate ? formats.formatShortDate(details.paymentDate) : undefined],
  ]);

const getAddressLines = (address: AutoGiroAgreementDetails['creditorAddress']) =>
  address
    ? [
        address.addressLine1,
        address.addressLine2,
        address.postalCode,
        address.postalAddress,
      ].filter(Boolean)
    : undefined;

export const getAutoGiroAgreementDetailsInformation = (
  details: AutoGiroAgreementDetails,
  formats: Formats,
  labels: DetailLabels & AutoGiroStatusLabels,
) =>
  toDetails(labels, [
    ['debitorAccountName', describeDebitor(details.debitorAccount, formats)],
    ['receiver', details.creditorGiroNumber],
    ['agreementOwnerName', details.agreementOwnerName],
    ['debitorPaymentNumber', details.debitorPaymentNumber],
    ['creditorCorporateIdNumber', details.creditorCorporateIdNumber],
    ['paymentType', details.paymentType],
    ['creditorName', details.creditorName],
    ['creditorAddress', getAddressLines(details.creditorAddress)],
    ['creditorPhoneNumber', details.creditorPhoneNumber],
    ['agreementDetailsStatus', getStatusLabel(autoGiroStatusLabelIds, labels, details.status)],
    ['debitorSsn', details.debitorSsn],
  ]);

export const getAvtalegiroAgreementDetailsInformation = (
  details: AvtaleGiroAgreementDetails,
  formats: Formats,
  labels: DetailLabels,
) => {
  const describeDate = (date?: string) => (date ? formats.formatShortDate(date) : date);
  return toDetails(labels, [
    ['debitorAccountName', describeDebitor(details.debitorAccount, formats)],
    ['creditorName', details.creditorName],
    ['agreementOwnerName', details.owner],
    ['receiver', describeNumber(details.creditor, formats)],
    ['amountLimit', details.amountLimit],
    ['kid', details.kid],
    ['ownText', details.ownText],
    [
      'notifications',
      details.notifications ? labels.notificationsActivated : labels.notificationsDeactivated,
    ],
    ['paymentAppliesFrom', describeDate(details.paymentAppliesFrom)],
    ['paymentAppliesTo', describeDate(details.paymentAppliesTo)],
  ]);
};
