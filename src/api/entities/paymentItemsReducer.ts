import { createEntityReducer } from './createEntityReducer';

export type PaymentItem = { paymentItemCombinedKey: string };

const collection = createEntityReducer<PaymentItem>('payment-items', 'paymentItemCombinedKey');

export const paymentItemsReducer = collection.reducer;
export const paymentItemsActions = collection.actions;
