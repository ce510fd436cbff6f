import type { Currency } from '~/api/types/currencies';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<Currency>('currencies', 'currencyCode');

export const currenciesReducer = collection.reducer;
export const currenciesReducerActions = collection.actions;
