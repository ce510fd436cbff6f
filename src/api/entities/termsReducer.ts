import type { Term } from '~/api/types/terms';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<Term>('terms', 'termCombinedKey');

export const termsReducer = collection.reducer;
export const termsReducerActions = collection.actions;
export const termsReducerSelectors = collection.selectors;
