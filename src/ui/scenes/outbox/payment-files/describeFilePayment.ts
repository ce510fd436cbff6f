import type { BankAccountNumber } from '~/api/types/accounts';
import type { PaymentsFilePayment } from '~/api/types/paymentsFiles';
import type { I18n } from '~/content/formatting/i18n';

const formatAccount = ({ formatAccountAndClearingNumber }: I18n, account?: BankAccountNumber) =>
  account?.accountNumber && account.clearingNumber
    ? formatAccountAndClearingNumber(account.accountNumber, account.clearingNumber)
    : undefined;

/** A file names the two sides of a payment in one of several ways. */
export const getDebtorAccount = (payment: PaymentsFilePayment, i18n: I18n) =>
  formatAccount(i18n, payment.debitBankAccountNumber) ??
  payment.debitAccount ??
  payment.debitGiroNumber;

export const getCreditorAccount = (payment: PaymentsFilePayment, i18n: I18n) =>
  formatAccount(i18n, payment.creditBankAccountNumber) ??
  payment.creditAccount ??
  payment.creditGiroNumber ??
  payment.creditIbanAccountNumber;

export const getPaymentName = (payment: PaymentsFilePayment, i18n: I18n) =>
  payment.ownText || payment.creditorName || getCreditorAccount(payment, i18n);
