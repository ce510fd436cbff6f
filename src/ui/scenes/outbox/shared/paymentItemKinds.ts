import type { EInvoice, EInvoiceSe } from '~/api/types/eInvoices';
import { PaymentItemSource } from '~/api/types/enums';
import {
  type EInvoicePaymentItem,
  type EInvoiceSwedenPaymentItem,
  type OutboxItem,
  OutboxType,
  type PaymentItem,
} from '~/api/types/paymentItems';
import { getPaymentItemPermissions } from './paymentItemPermissions';

export type EInvoiceItem = EInvoicePaymentItem | EInvoiceSwedenPaymentItem;

export const isEInvoice = (item: PaymentItem): item is EInvoiceItem =>
  item.itemSource === PaymentItemSource.EFAKTURA ||
  item.itemSource === PaymentItemSource.EFAKTURASWEDEN;

export const getEInvoice = (item: EInvoiceItem): EInvoice | EInvoiceSe =>
  'eInvoiceItem' in item ? item.eInvoiceItem : item.eInvoiceSeItem;

export const isForeignTransfer = ({ outboxType }: OutboxItem) => outboxType === OutboxType.OUFP;

/** By which an item is selected, approved and deleted: e-invoices have only their own id. */
export const getPaymentItemKey = (item: PaymentItem): string =>
  isEInvoice(item) ? getEInvoice(item).eInvoiceId : (item.paymentItemCombinedKey ?? item.id);

/** Scanned bills, agreements and files are handled one by one. */
export const isSelectable = (item: PaymentItem) => {
  const { canApprove, canEdit, canDelete } = getPaymentItemPermissions(item);
  return (
    (item.itemSource === PaymentItemSource.OUTBOX || isEInvoice(item)) &&
    (canApprove || canEdit || canDelete)
  );
};
