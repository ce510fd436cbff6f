import type { InternalTransferOutboxReceiptItem, SigningBundleReceipt } from '~/api/types/signing';
import type { PaymentItemDisplayModel } from '../shared/describePaymentItem';

type Payment = Pick<
  PaymentItemDisplayModel,
  'title' | 'receiver' | 'paymentTypeLabel' | 'amount' | 'date'
>;

/** Of a payment that needed no signature: the bank sends no receipt for it. */
export const toReceiptItem = ({
  title,
  receiver = title,
  paymentTypeLabel,
  amount = '',
  date = '',
}: Payment): InternalTransferOutboxReceiptItem => ({
  type: 'internalTransferOutbox',
  leftText: receiver,
  leftSubText: paymentTypeLabel,
  rightText: amount,
  rightSubText: date,
});

/** Of payments that the bank has made at once, or that only somebody else still has to sign. */
export const toInstantReceipt = (
  payments: readonly Payment[],
  status?: string,
): SigningBundleReceipt => ({
  succeeded: payments.map((payment) => ({ ...toReceiptItem(payment), status })),
  rejected: [],
});
