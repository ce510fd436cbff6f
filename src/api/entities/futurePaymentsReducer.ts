import type { FuturePayment } from '~/api/types/futurePayments';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<FuturePayment>('future-payment', 'futurePaymentCombinedKey');

export const futurePaymentsReducer = collection.reducer;
export const futurePaymentsActions = collection.actions;
