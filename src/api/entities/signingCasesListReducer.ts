import { createEntityReducer } from './createEntityReducer';

export type SigningCase = { caseId: string };

const collection = createEntityReducer<SigningCase>('signingCases', 'caseId');

export const signingCasesListReducer = collection.reducer;
export const signingCasesListActions = collection.actions;
