import { createEntityReducer } from './createEntityReducer';

export type Currency = { currencyCode: string };

const collection = createEntityReducer<Currency>('currencies', 'currencyCode');

export const currenciesReducer = collection.reducer;
export const currenciesActions = collection.actions;
