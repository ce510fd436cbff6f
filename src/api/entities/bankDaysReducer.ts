import { createEntityReducer } from './createEntityReducer';

export type BankDay = { date: string };

const collection = createEntityReducer<BankDay>('bank-days', 'date');

export const bankDaysReducer = collection.reducer;
export const bankDaysActions = collection.actions;
