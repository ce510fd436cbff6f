import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { SigningCase } from '~/api/types/documents';

const collection = createEntityReducer<SigningCase>('signingCases', 'caseId');

export const signingCasesListReducer = collection.reducer;
export const signingCasesListActions = collection.actions;
