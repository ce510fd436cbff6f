import type { SignedDocumentListItem } from '~/api/types/documents';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<SignedDocumentListItem>('signedDocumentList', 'documentKey');

export const signedDocumentListReducer = collection.reducer;
export const signedDocumentListActions = collection.actions;
