import {
  isFutureAutoGiroPaymentDetails,
  isFutureBsAgreementDetails,
  isFuturePaymentRepeatingPensionDetails,
  isFutureRecurringPaymentDetails,
  isFutureReservationDetails,
  isFutureScheduledPaymentDetails,
} from '~/api/guards/futurePaymentGuards';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import type {
  FutureAutoGiro,
  FutureBsAgreement,
  FuturePaymentDetails,
  FutureRecurringPayment,
  FutureRepeatingPension,
  FutureReservation,
} from '~/api/types/futurePayments';
import type { I18n } from '~/content/formatting/i18n';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import {
  createFormats,
  createRows,
  type DetailFormats,
  type DetailLabels,
  type DetailRow,
} from './detailFormats';
import { getScheduledPaymentRows } from './scheduledPaymentRows';

const getBsAgreementRows = (agreement: FutureBsAgreement, formats: DetailFormats): DetailRow[] => [
  ['futureDetailsDebitorAccountNumber', formats.account(agreement.debitorAccount)],
  ['futureDetailsDebitorAccountName', agreement.debitorAccount?.accountName],
  ['futureDetailsPbsDetailedText', agreement.pbsDetailedText],
  ['futureDetailsPbsCreditorName', agreement.pbsCreditorName],
  ['futureDetailsPbsCustomerNumber', agreement.pbsCustomerNumber],
  ['futureDetailsPbsCreditorIdentification', agreement.pbsCreditorIdentification],
  ['futureDetailsPbsDebitorGroupNumber', agreement.pbsDebitorGroupNumber],
];

const getRecurringPaymentRows = (
  payment: FutureRecurringPayment,
  formats: DetailFormats,
  frequencyTexts: readonly LabelMapping[],
): DetailRow[] => {
  const { transactionAmount, originalAmount, paymentFrequency, frequency } = payment;
  return [
    ['futureDetailsDebitorAccountNumber', formats.account(payment.debitorAccount)],
    ['futureDetailsDebitorAccountName', payment.debitorAccount?.accountName],
    ['futureDetailsCreditorAccountNumber', formats.account(payment.creditorAccount)],
    ['futureDetailsMessageToReceiver', payment.messageToReceiver],
    [
      'futureDetailsPaymentFrequency',
      paymentFrequency && getLabelMapping(frequencyTexts, frequency || paymentFrequency),
    ],
    ['futureDetailsBankReference', payment.bankReference],
    [
      'futureDetailsOriginalAmount',
      transactionAmount?.amount?.decimalValue !== originalAmount?.amount?.decimalValue &&
        formats.amountWithCode(originalAmount),
    ],
  ];
};

const getReservationRows = (
  reservation: FutureReservation,
  formats: DetailFormats,
): DetailRow[] => {
  const { accountAmount, originalAmount, debitorAccount, creditorAccount } = reservation;
  return [
    ['futureDetailsCreatedDate', formats.date(reservation.creationDate)],
    ['futureDetailsExpirationDate', formats.date(reservation.expirationDate)],
    [
      'futureDetailsOriginalAmount',
      accountAmount?.currencyCode !== originalAmount?.currencyCode &&
        formats.amount(originalAmount),
    ],
    ['futureDetailsDebitorAccountNumber', debitorAccount && formats.account(debitorAccount)],
    ['futureDetailsDebitorAccountName', debitorAccount?.accountName],
    ['futureDetailsCreditorAccountNumber', creditorAccount && formats.account(creditorAccount)],
    ['futureDetailsCreditorAccountName', creditorAccount?.accountName],
  ];
};

const getRepeatingPensionRows = (
  pension: FutureRepeatingPension,
  formats: DetailFormats,
): DetailRow[] => [
  ['futureDetailsDebitorAccountNumber', formats.account(pension.debitorAccount), true],
  ['futureDetailsDebitorAccountName', pension.debitorAccount?.accountName, true],
  ['futureDetailsCreditorAccountNumber', formats.account(pension.creditorAccount), true],
  ['futureDetailsPaymentDate', formats.date(pension.paymentDate), true],
  ['futureDetailsPaymentFrequency', pension.paymentFrequency, true],
];

const getAutoGiroRows = (
  autoGiro: FutureAutoGiro,
  formats: DetailFormats,
  paymentCodes: readonly LabelMapping[] | undefined,
): DetailRow[] => {
  const { debitorAccount, debitorPaymentNumber } = autoGiro;
  return [
    ['futureDetailsOriginalAmount', formats.amountWithCode(autoGiro.accountAmount)],
    ['futureDetailsPaymentDate', formats.date(autoGiro.paymentDate)],
    ['futureDetailsDebitorAccountNumber', debitorAccount && formats.account(debitorAccount)],
    ['futureDetailsDebitorAccountName', debitorAccount?.accountName],
    ['futureDetailsCreditorName', autoGiro.creditorName],
    ['futureDetailsGiroNumber', autoGiro.giroNumber],
    [
      'futureDetailsPaymentCode',
      debitorPaymentNumber && getLabelMapping(paymentCodes, debitorPaymentNumber),
    ],
  ];
};

/** What the details screen shows of a payment to come; nothing for a kind that it doesn't know. */
export const prepareFutureActivityDetails = (
  details: FuturePaymentDetails,
  labels: DetailLabels,
  i18n: I18n,
  frequencyTexts: readonly LabelMapping[] = [],
): DescriptionListItem[] => {
  const formats = createFormats(i18n);
  const getRows = (): DetailRow[] => {
    if (isFutureScheduledPaymentDetails(details)) {
      return getScheduledPaymentRows(details.scheduledPaymentDetails, formats, labels);
    }
    if (isFutureBsAgreementDetails(details)) {
      return getBsAgreementRows(details.bsAgreement, formats);
    }
    if (isFutureRecurringPaymentDetails(details)) {
      return getRecurringPaymentRows(details.recurringPayment, formats, frequencyTexts);
    }
    if (isFutureReservationDetails(details)) {
      return getReservationRows(details.reservation, formats);
    }
    if (isFuturePaymentRepeatingPensionDetails(details)) {
      return getRepeatingPensionRows(details.repeatingPension, formats);
    }
    return isFutureAutoGiroPaymentDetails(details)
      ? getAutoGiroRows(details.autoGiro, formats, labels.futureDetailsPaymentCodes)
      : [];
  };
  return createRows(labels, getRows());
};

const { MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER, AVTALE_GIRO } =
  FutureScheduledPaymentDetailsType;

/** The number of the e-invoice that a scheduled payment pays. */
export const getScheduledPaymentEfaktura = (details: FuturePaymentDetails | undefined) => {
  if (!details || !isFutureScheduledPaymentDetails(details)) {
    return undefined;
  }
  const { scheduledPaymentDetails: payment } = details;
  switch (payment.type) {
    case MONEY_TRANSFER:
      return payment.moneyTransfer.externalReferences?.eFaktura;
    case GIRO_PAYMENT:
      return payment.giroPayment.externalReferences?.eFaktura;
    case FOREIGN_TRANSFER:
      return payment.foreignTransfer.externalReferences?.eFaktura;
    case AVTALE_GIRO:
      return payment.avtaleGiroPayment.externalReferences?.eFaktura;
    default:
      return undefined;
  }
};
