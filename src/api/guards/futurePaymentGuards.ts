import { FuturePaymentDetailsType, FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import type {
  FutureAutoGiroDetails,
  FutureAvtaleGiroPaymentDetails,
  FutureBsAgreementDetails,
  FutureForeignTransferDetails,
  FutureGiroPaymentDetails,
  FutureMoneyTransferDetails,
  FuturePaymentDetails,
  FuturePreNotificationDetails,
  FutureRecurringPaymentDetails,
  FutureRepeatingPensionDetails,
  FutureReservationDetails,
  FutureScheduledDetails,
  FutureScheduledPaymentDetail,
  FutureScheduledPaymentDetails,
  FutureUnknownPaymentDetails,
} from '~/api/types/futurePayments';
import { hasKey } from './plainValueGuards';

export const isFutureScheduledPaymentDetails = (
  details: FuturePaymentDetails,
): details is FutureScheduledDetails =>
  details.paymentType === FuturePaymentDetailsType.SCHEDULED_PAYMENT;

export const isFutureBsAgreementDetails = (
  details: FuturePaymentDetails,
): details is FutureBsAgreementDetails =>
  details.paymentType === FuturePaymentDetailsType.BS_AGREEMENT;

export const isFutureRecurringPaymentDetails = (
  details: FuturePaymentDetails,
): details is FutureRecurringPaymentDetails =>
  details.paymentType === FuturePaymentDetailsType.REGULAR_PAYMENT;

export const isFutureReservationDetails = (
  details: FuturePaymentDetails,
): details is FutureReservationDetails =>
  details.paymentType === FuturePaymentDetailsType.RESERVATION;

export const isFuturePaymentRepeatingPensionDetails = (
  details: FuturePaymentDetails,
): details is FutureRepeatingPensionDetails =>
  details.paymentType === FuturePaymentDetailsType.REPEATING_PENSION;

export const isFutureAutoGiroPaymentDetails = (
  details: FuturePaymentDetails,
): details is FutureAutoGiroDetails => details.paymentType === FuturePaymentDetailsType.AUTO_GIRO;

export const isFuturePaymentDetails = (
  details: FuturePaymentDetails,
): details is
  | FutureScheduledDetails
  | FutureBsAgreementDetails
  | FutureRecurringPaymentDetails
  | FutureReservationDetails =>
  isFutureScheduledPaymentDetails(details) ||
  isFutureBsAgreementDetails(details) ||
  isFutureRecurringPaymentDetails(details) ||
  isFutureReservationDetails(details);

export const isFutureMoneyTransferDetails = (
  details: FutureScheduledPaymentDetails,
): details is FutureMoneyTransferDetails =>
  details.type === FutureScheduledPaymentDetailsType.MONEY_TRANSFER;

export const isFutureGiroPaymentDetails = (
  details: FutureScheduledPaymentDetails,
): details is FutureGiroPaymentDetails =>
  details.type === FutureScheduledPaymentDetailsType.GIRO_PAYMENT;

export const isFutureAvtalegiroPaymentDetails = (
  details: FutureScheduledPaymentDetails,
): details is FutureAvtaleGiroPaymentDetails =>
  details.type === FutureScheduledPaymentDetailsType.AVTALE_GIRO;

export const isFutureForeignTransferDetails = (
  details: FutureScheduledPaymentDetails,
): details is FutureForeignTransferDetails =>
  details.type === FutureScheduledPaymentDetailsType.FOREIGN_TRANSFER;

/** Only an outgoing transfer has a payer and a recipient. The bank may leave the payer empty. */
export const isFutureOutgoingForeignTransferDetails = ({
  foreignTransfer,
}: FutureForeignTransferDetails): boolean =>
  hasKey(foreignTransfer, 'debitorAccount') || hasKey(foreignTransfer, 'recipient');

export const isFutureScheduledPaymentDetail = (
  details: FutureScheduledPaymentDetails,
): details is FutureScheduledPaymentDetail =>
  details.type === FutureScheduledPaymentDetailsType.SCHEDULED_PAYMENT;

export const isFutureUnknownPaymentDetails = (
  details: FutureScheduledPaymentDetails,
): details is FutureUnknownPaymentDetails =>
  details.type === FutureScheduledPaymentDetailsType.UNKNOWN;

export const isFuturePreNotificationDetails = (
  details: FutureScheduledPaymentDetails,
): details is FuturePreNotificationDetails =>
  details.type === FutureScheduledPaymentDetailsType.PRE_NOTIFICATION;
