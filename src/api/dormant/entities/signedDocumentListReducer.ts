import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { SignedDocumentListItem } from '~/api/types/documents';

const collection = createEntityReducer<SignedDocumentListItem>('signedDocumentList', 'documentKey');

export const signedDocumentListReducer = collection.reducer;
export const signedDocumentListActions = collection.actions;
