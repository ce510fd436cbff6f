import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

/** Whether the payment scene was opened to pay an e-invoice. */
export const isEInvoicePayment = (payload: PaymentPayload | undefined) =>
  payload?.type === PaymentTransferType.EFAKTURA_NO ||
  payload?.type === PaymentTransferType.EFAKTURA_SE;
