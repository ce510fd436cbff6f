import { Country } from '~/api/types/Country';
import {
  type FuturePayment,
  type FuturePaymentCombinedPosting,
  FuturePaymentPermissions,
  FuturePaymentType,
} from '~/api/types/futurePayments';
import { assertIsDefined } from '~/base/errors/errors';
import { getFuturePaymentLogoUrl, MerchantLogoSize } from '~/ui/views/logos/logoUrls';
import type { CombinedFuturePaymentListItem, FuturePaymentListItem } from './AccountListSection';
import { AccountTransactionType } from './AccountTransactionType';
import { isIncoming } from './isIncoming';
import { isPaymentItemEditable } from './transactionContextMenu';
import type { ActivityFormats, ActivityLabels } from './useActivityFormats';

export const getFuturePaymentAmount = ({ accountAmount }: FuturePayment) => accountAmount;

/** The bank may leave out the day of a payment; without any day it has no place in a list. */
export const getFuturePaymentDate = ({ paymentDate, creationDate }: FuturePayment) =>
  paymentDate || (creationDate as string | undefined);

export const mapFuturePaymentTypeToLabel = (
  paymentType: FuturePaymentType,
  labels: Pick<ActivityLabels, 'futurePaymentTypeReservationLabel'>,
) =>
  paymentType === FuturePaymentType.RESERVATION
    ? labels.futurePaymentTypeReservationLabel
    : undefined;

/** Only Swedish banks can show the invoice that a payment was made from. */
const hasEInvoice = (paymentType: FuturePaymentType, country: Country) =>
  paymentType === FuturePaymentType.AUTO_GIRO && country === Country.SE;

export const createFuturePaymentItem = (
  payment: FuturePayment,
  { i18n, labels, texts, logoTemplate }: ActivityFormats,
): FuturePaymentListItem => {
  const { futurePaymentCombinedKey, paymentType, permissions, accountBalance } = payment;
  const bookingDate = getFuturePaymentDate(payment);
  assertIsDefined(bookingDate, 'Expected paymentDate or creationDate to be defined');
  const value = getFuturePaymentAmount(payment);
  const hasEInvoiceSupport = hasEInvoice(paymentType, i18n.country);
  return {
    type: AccountTransactionType.FUTURE,
    listItemKey: futurePaymentCombinedKey,
    ...texts(payment.paymentText, bookingDate, value),
    balanceFormatted: i18n.formatCurrency(
      accountBalance?.amount?.decimalValue,
      value?.currencyCode,
    ),
    incoming: isIncoming(value),
    iconUrl: getFuturePaymentLogoUrl(logoTemplate, payment, MerchantLogoSize.Large),
    paymentTypeLabelFormatted: mapFuturePaymentTypeToLabel(paymentType, labels),
    hasEInvoiceSupport,
    showContextMenu:
      hasEInvoiceSupport ||
      Boolean(permissions?.includes(FuturePaymentPermissions.REJECT)) ||
      isPaymentItemEditable(payment, i18n.country),
    futurePaymentCombinedKey,
    permissions,
    paymentType,
    scheduledPaymentType: payment.scheduledPaymentType,
    isCombinedPosting: payment.isCombinedPosting,
    externalReferences: payment.externalReferences,
    bookingDate,
  };
};

export const createCombinedFuturePaymentItem = (
  posting: FuturePaymentCombinedPosting,
  { texts }: ActivityFormats,
): CombinedFuturePaymentListItem => {
  const { futurePaymentCombinedKey, paymentText, paymentDate = '', originalAmount } = posting;
  return {
    type: AccountTransactionType.FUTURE_COMBINED_PAYMENT,
    listItemKey: futurePaymentCombinedKey ?? paymentText,
    ...texts(paymentText, paymentDate, originalAmount),
    incoming: isIncoming(originalAmount),
    futurePaymentCombinedKey,
  };
};
