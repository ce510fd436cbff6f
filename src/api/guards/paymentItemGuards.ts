import { PaymentItemSource } from '~/api/types/enums';
import type {
  EInvoicePaymentItem,
  EInvoiceSwedenPaymentItem,
  FilePaymentItem,
  OutboxAccountToAccount,
  OutboxItem,
  OutboxPaymentItem,
  PaymentAgreementItem,
  PaymentItem,
  RejectedPaymentItem,
  RequestForTransferPaymentItem,
  ScanPayPaymentItem,
} from '~/api/types/paymentItems';
import type { SigningBundleOperation } from '~/api/types/signing';
import { AssertionError, describeValue } from '~/base/errors/errors';
import { hasValue } from './plainValueGuards';

export const isOutboxPaymentItem = (item: PaymentItem): item is OutboxPaymentItem =>
  item.itemSource === PaymentItemSource.OUTBOX;

export const isScanPayPaymentItem = (item: PaymentItem): item is ScanPayPaymentItem =>
  item.itemSource === PaymentItemSource.SCAN_PAY;

export const isEInvoicePaymentItem = (item: PaymentItem): item is EInvoicePaymentItem =>
  item.itemSource === PaymentItemSource.EFAKTURA;

export const isEInvoiceSwedenPaymentItem = (item: PaymentItem): item is EInvoiceSwedenPaymentItem =>
  item.itemSource === PaymentItemSource.EFAKTURASWEDEN;

export const isFilePaymentItem = (item: PaymentItem): item is FilePaymentItem =>
  item.itemSource === PaymentItemSource.PAYMENTS_FILE;

export const isRejectedPaymentItem = (item: PaymentItem): item is RejectedPaymentItem =>
  item.itemSource === PaymentItemSource.REJECTED_PAYMENT;

export const isPaymentAgreementItem = (item: PaymentItem): item is PaymentAgreementItem =>
  item.itemSource === PaymentItemSource.PAYMENT_AGREEMENT;

export const isRequestForTransferPaymentItem = (
  item: PaymentItem,
): item is RequestForTransferPaymentItem =>
  item.itemSource === PaymentItemSource.REQUEST_FOR_TRANSFER;

/** A payment that was made from an e-invoice. */
export const hasOutboxItemEinvoiceReference = (item: PaymentItem): boolean =>
  isOutboxPaymentItem(item) && Boolean(item.outboxItem.externalReferences?.eFaktura);

/** A transfer between two accounts. */
export const isOutboxAccountItem = (
  outboxItem: OutboxItem,
): outboxItem is OutboxItem & { readonly accountToAccount: OutboxAccountToAccount } =>
  hasValue(outboxItem, 'accountToAccount');

export const createSigningBundleOperationFromPaymentAgreement = (
  item: PaymentAgreementItem,
): SigningBundleOperation => {
  const { autoGiro, avtaleGiro, bsAgreement, recurringTransfer } = item.paymentAgreementItem;
  const changed = autoGiro ?? avtaleGiro ?? bsAgreement ?? recurringTransfer;
  if (!changed) {
    throw new AssertionError(
      `Unable to create signing bundle operation from ${describeValue(item.paymentAgreementItem)}`,
    );
  }
  const { uri, agreement, permissions, status } = changed;
  if (uri === undefined || uri === null) {
    throw new AssertionError(
      "All oprations which requries signing should provide an uri and have permission 'Approve'",
    );
  }
  return { uri, agreement, permissions, status };
};
