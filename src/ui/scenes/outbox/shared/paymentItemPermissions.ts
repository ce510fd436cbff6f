import { EInvoicePermission } from '~/api/types/eInvoices';
import { PaymentItemSource } from '~/api/types/enums';
import {
  OutboxItemPermission,
  type PaymentAgreementPart,
  type PaymentItem,
  RejectedPaymentPermission,
} from '~/api/types/paymentItems';

export const getPendingAgreement = ({
  bsAgreement,
  avtaleGiro,
  autoGiro,
  recurringTransfer,
}: PaymentAgreementPart) => bsAgreement ?? avtaleGiro ?? autoGiro ?? recurringTransfer;

const getPermissions = (item: PaymentItem): readonly string[] | undefined => {
  switch (item.itemSource) {
    case PaymentItemSource.OUTBOX:
      return item.outboxItem.permissions;
    case PaymentItemSource.SCAN_PAY:
      return item.scanAndPayItem.permissions;
    case PaymentItemSource.EFAKTURA:
      return item.eInvoiceItem.permissions;
    case PaymentItemSource.EFAKTURASWEDEN:
      return item.eInvoiceSeItem.permissions;
    case PaymentItemSource.PAYMENTS_FILE:
      return item.paymentsFile.permissions;
    case PaymentItemSource.REJECTED_PAYMENT:
      return item.rejectedPaymentItem.permissions;
    case PaymentItemSource.PAYMENT_AGREEMENT:
      return getPendingAgreement(item.paymentAgreementItem)?.permissions;
    case PaymentItemSource.REQUEST_FOR_TRANSFER:
      return item.requestForTransferItem.permissions;
    default:
      return undefined;
  }
};

const alwaysViewable: readonly PaymentItemSource[] = [
  PaymentItemSource.OUTBOX,
  PaymentItemSource.SCAN_PAY,
  PaymentItemSource.REJECTED_PAYMENT,
  PaymentItemSource.REQUEST_FOR_TRANSFER,
];

/** What waits in the outbox, but has no form of a payment to be changed in. */
const neverEditable: readonly PaymentItemSource[] = [
  PaymentItemSource.PAYMENTS_FILE,
  PaymentItemSource.PAYMENT_AGREEMENT,
  PaymentItemSource.REQUEST_FOR_TRANSFER,
];

export type PaymentItemPermissions = {
  canView: boolean;
  canApprove: boolean;
  canEdit: boolean;
  canDelete: boolean;
};

/** What the bank lets the customer do. An e-invoice is paid, and a refused payment sent anew, by editing. */
export const getPaymentItemPermissions = (item: PaymentItem): PaymentItemPermissions => {
  const permissions = getPermissions(item) ?? [];
  const allowsOneOf = (...names: readonly string[]) =>
    names.some((name) => permissions.includes(name));
  return {
    canView: alwaysViewable.includes(item.itemSource) || allowsOneOf(EInvoicePermission.VIEW),
    // The bank takes no approval of a request from the app.
    canApprove:
      item.itemSource !== PaymentItemSource.REQUEST_FOR_TRANSFER &&
      allowsOneOf(OutboxItemPermission.APPROVE),
    canEdit:
      !neverEditable.includes(item.itemSource) &&
      allowsOneOf(
        OutboxItemPermission.EDIT,
        EInvoicePermission.PAY,
        RejectedPaymentPermission.RE_INSTRUCT,
      ),
    canDelete: allowsOneOf(OutboxItemPermission.DELETE, EInvoicePermission.REJECT),
  };
};
