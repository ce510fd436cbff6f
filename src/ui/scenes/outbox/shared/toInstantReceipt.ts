import type { SigningBundleReceipt } from '~/api/types/signing';
import type { PaymentItemDisplayModel } from './describePaymentItem';

type Payment = Pick<
  PaymentItemDisplayModel,
  'title' | 'receiver' | 'paymentTypeLabel' | 'amount' | 'date'
>;

/** Of payments that the bank has made at once, without a signature: it sends no receipt then. */
export const toInstantReceipt = (payments: readonly Payment[]): SigningBundleReceipt => ({
  succeeded: payments.map(
    ({ title, receiver = title, paymentTypeLabel, amount = '', date = '' }) => ({
      type: 'internalTransferOutbox',
      leftText: receiver,
      leftSubText: paymentTypeLabel,
      rightText: amount,
      rightSubText: date,
    }),
  ),
  rejected: [],
});
