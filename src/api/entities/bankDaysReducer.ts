import type { BankDay } from '~/api/types/payments';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<BankDay>('bank-days', 'date');

export const bankDaysReducer = collection.reducer;
export const bankDaysActions = collection.actions;
