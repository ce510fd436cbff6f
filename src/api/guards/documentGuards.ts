import type {
  SignedDocumentFile,
  SignedDocumentFileBase64,
  SignedDocumentFileGetUrl,
  SignedDocumentFilePostUrl,
} from '~/api/types/documents';
import { SignedDocumentFormat } from '~/api/types/enums';

export const isSignedDocumentFileBase64 = (
  file: SignedDocumentFile,
): file is SignedDocumentFileBase64 => file.documentFormat === SignedDocumentFormat.BASE_64;

export const isSignedDocumentFileGetUrl = (
  file: SignedDocumentFile,
): file is SignedDocumentFileGetUrl => file.documentFormat === SignedDocumentFormat.GET_URL;

export const isSignedDocumentFilePostUrl = (
  file: SignedDocumentFile,
): file is SignedDocumentFilePostUrl => file.documentFormat === SignedDocumentFormat.POST_URL;
