import type { PaymentsFilePayment } from '~/api/types/paymentsFiles';
import { formatCompleteAccount } from '~/content/formatting/formatCompleteAccount';
import type { I18n } from '~/content/formatting/i18n';

/** A file names the two sides of a payment in one of several ways. */
export const getDebtorAccount = (payment: PaymentsFilePayment, i18n: I18n) =>
  formatCompleteAccount(i18n, payment.debitBankAccountNumber) ||
  payment.debitAccount ||
  payment.debitGiroNumber;

export const getCreditorAccount = (payment: PaymentsFilePayment, i18n: I18n) =>
  formatCompleteAccount(i18n, payment.creditBankAccountNumber) ||
  payment.creditAccount ||
  payment.creditGiroNumber ||
  payment.creditIbanAccountNumber;

export const getPaymentName = (payment: PaymentsFilePayment, i18n: I18n) =>
  payment.ownText || payment.creditorName || getCreditorAccount(payment, i18n);
