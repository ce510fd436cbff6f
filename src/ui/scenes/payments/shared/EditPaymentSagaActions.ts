import type { PaymentItemDetails } from '~/api/types/paymentItems';
import { createAction } from '~/base/createAction';

const EDIT_PAYMENT = 'editPaymentV2Saga/EDIT_PAYMENT';

export const EditPaymentSagaActions = {
  EDIT_PAYMENT,
  /** Opens a payment that waits for approval, a scanned bill or an e-invoice in its form. */
  editPayment: (details: PaymentItemDetails) => createAction(EDIT_PAYMENT, { details }),
} as const;
