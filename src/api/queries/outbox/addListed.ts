import {
  isEInvoicePaymentItemDetails,
  isForeignTransferPaymentItemDetails,
  isGiroPaymentPaymentItemDetails,
  isMoneyTransferPaymentItemDetails,
} from '~/api/guards/paymentItemDetailsGuards';
import type { PaymentItem, PaymentItemDetails } from '~/api/types/paymentItems';

/**
 * An item's details with what the bank may say only in its list: whom an e-invoice pays, and which
 * payment is changed. Without the latter both would be made.
 */
export const addListed = (item: PaymentItem, details: PaymentItemDetails): PaymentItemDetails => {
  if ('eInvoiceItem' in item && isEInvoicePaymentItemDetails(details)) {
    return { ...details, item: { eInvoice: { ...item.eInvoiceItem, ...details.item.eInvoice } } };
  }
  if (!('outboxItem' in item)) {
    return details;
  }
  const { outboxCombinedKey, externalReferences } = item.outboxItem;
  const listed = { outboxCombinedKey, externalReferences };
  if (isMoneyTransferPaymentItemDetails(details)) {
    const moneyTransfer = { ...listed, ...details.item.moneyTransfer };
    return { ...details, item: { ...details.item, moneyTransfer } };
  }
  if (isGiroPaymentPaymentItemDetails(details)) {
    const giroPayment = { ...listed, ...details.item.giroPayment };
    return { ...details, item: { ...details.item, giroPayment } };
  }
  if (isForeignTransferPaymentItemDetails(details)) {
    const foreignTransfer = { ...listed, ...details.item.foreignTransfer };
    return { ...details, item: { ...details.item, foreignTransfer } };
  }
  return details;
};
