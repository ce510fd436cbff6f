import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { FuturePayment } from '~/api/types/futurePayments';

export const FUTURE_PAYMENT_ACTION_CATEGORY = 'future-payment';

const collection = createEntityReducer<FuturePayment>(
  FUTURE_PAYMENT_ACTION_CATEGORY,
  'futurePaymentCombinedKey',
);

export const futurePaymentsReducer = collection.reducer;
export const futurePaymentsActions = collection.actions;
