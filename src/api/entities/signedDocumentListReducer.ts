import { createEntityReducer } from './createEntityReducer';

export type SignedDocument = { documentKey: string };

const collection = createEntityReducer<SignedDocument>('signedDocumentList', 'documentKey');

export const signedDocumentListReducer = collection.reducer;
export const signedDocumentListActions = collection.actions;
