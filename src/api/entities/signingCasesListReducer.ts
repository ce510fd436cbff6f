import type { SigningCase } from '~/api/types/documents';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<SigningCase>('signingCases', 'caseId');

export const signingCasesListReducer = collection.reducer;
export const signingCasesListActions = collection.actions;
