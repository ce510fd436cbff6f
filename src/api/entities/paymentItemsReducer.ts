import type { PaymentItem } from '~/api/types/paymentItems';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<PaymentItem>('payment-items', 'paymentItemCombinedKey');

export const paymentItemsReducer = collection.reducer;
