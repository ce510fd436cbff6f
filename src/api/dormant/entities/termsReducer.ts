import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { Term } from '~/api/types/terms';

const collection = createEntityReducer<Term>('terms', 'termCombinedKey');

export const termsReducer = collection.reducer;
export const termsReducerActions = collection.actions;
export const termsReducerSelectors = collection.selectors;
