import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { BankDay } from '~/api/types/payments';

const collection = createEntityReducer<BankDay>('bank-days', 'date');

export const bankDaysReducer = collection.reducer;
export const bankDaysActions = collection.actions;
