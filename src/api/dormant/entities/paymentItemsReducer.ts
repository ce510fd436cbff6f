import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { PaymentItem } from '~/api/types/paymentItems';

const collection = createEntityReducer<PaymentItem>('payment-items', 'paymentItemCombinedKey');

export const paymentItemsReducer = collection.reducer;
export const paymentItemsReducerActions = collection.actions;
export const paymentItemReducerSelectors = collection.selectors;
