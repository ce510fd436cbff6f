/*
 * Turns a reservation into labelled rows for the details card. Each value is first made into
 * display text by formatters built from the given i18n, then paired with a label key and handed to
 * createRows together with the labels.
 */
import type { TransactionReservationDetails } from '~/api/types/transactions';
import type { I18n } from '~/content/formatting/i18n';
import { createFormats, createRows, type DetailLabels } from './detailFormats';

/** What the details screen shows of an amount that is held on the account. */
export const prepareTransactionReservationDetails = (
  reservation: TransactionReservationDetails,
  labels: DetailLabels,
  i18n: I18n,
) => {
  // The debitor account is tested before it is formatted, so without one its row carries the
  // missing value instead of a text.
  const { expirationDate, creationDate, creditorAccount, debitorAccount } = reservation;
  const formats = createFormats(i18n);
  return createRows(labels, [
    ['transactionReservationDetailsExpirationDate', formats.date(expirationDate), true],
    ['transactionReservationDetailsCreationDate', formats.dayOfMoment(creationDate), true],
    ['transactionReservationDetailsCreditorAccount', formats.account(creditorAccount), true],
    [
      'transactionReservationDetailsDebitorAccount',
      debitorAccount && formats.account(debitorAccount),
    ],
    [
      'transactionReservationDetailsOriginalAmount',
      formats.amountWithCode(reservation.originalAmount),
    ],
    ['transactionReservationDetailsNativeAmount', formats.amountWithCode(reservation.nativeAmount)],
  ]);
};
