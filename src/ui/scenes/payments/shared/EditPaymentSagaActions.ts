import type { PaymentItemDetails } from '~/api/types/paymentItems';
import { createAction } from '~/base/createAction';

const EDIT_PAYMENT = 'editPaymentV2Saga/EDIT_PAYMENT';

/** Covers the app from the press on until the payment is open: it would take the place of another one. */
export const EDIT_PAYMENT_ACTIVITY_ID = 'EDIT_PAYMENT_ACTIVITY_ID';

export const EditPaymentSagaActions = {
  EDIT_PAYMENT,
  /** Opens a payment that waits for approval, a scanned bill or an e-invoice in its form. */
  editPayment: (details: PaymentItemDetails) => createAction(EDIT_PAYMENT, { details }),
} as const;
