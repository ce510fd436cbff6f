import {
  isSignedDocumentFileBase64,
  isSignedDocumentFileGetUrl,
  isSignedDocumentFilePostUrl,
} from '~/api/guards/documentGuards';
import type { SignedDocumentFile } from '~/api/types/documents';
import { MimeType } from '~/api/types/MimeType';
import { toDataUri } from '~/base/helpers/urls';
import { canShowPdf } from '~/platform/pdfView/canShowPdf';

/** A page that shows a document, or to which a form is posted that asks for it. */
export type WebDocument = {
  readonly url: string;
  readonly payload?: readonly { readonly key: string; readonly value: string }[];
};

export type DocumentContent =
  | { readonly kind: 'web'; readonly page: WebDocument }
  | {
      readonly kind: 'file';
      readonly mimeType: string;
      readonly dataUri: string;
      readonly fileName: string;
    };

const imageTypes: readonly string[] = [MimeType.BMP, MimeType.JPEG, MimeType.GIF, MimeType.PNG];

export const isSupportedImageMimeType = (mimeType: string) => imageTypes.includes(mimeType);

export const isSupportedDocumentMimeType = (mimeType: string) =>
  mimeType === MimeType.PDF && canShowPdf();

/** Others, such as texts with scripts in them, are only handed on to other apps. */
export const isMimeTypeSupported = (mimeType: string) =>
  isSupportedImageMimeType(mimeType) || isSupportedDocumentMimeType(mimeType);

/** Nothing for a document in a form that this app doesn't know. */
export const readFile = (file: SignedDocumentFile): DocumentContent | undefined => {
  if (isSignedDocumentFileBase64(file)) {
    const { content, mimeType, fileName } = file.documentBase64;
    return { kind: 'file', mimeType, dataUri: toDataUri(mimeType, content), fileName };
  }
  if (isSignedDocumentFileGetUrl(file)) {
    return { kind: 'web', page: file.documentGetUrl };
  }
  return isSignedDocumentFilePostUrl(file)
    ? { kind: 'web', page: file.documentPostUrl }
    : undefined;
};

/** Nothing for a document that only the bank's page can give out. */
export const getShareRequest = (content: DocumentContent | undefined) => {
  if (content?.kind === 'file') {
    return { url: content.dataUri, fileName: content.fileName };
  }
  return content && !content.page.payload ? { url: content.page.url } : undefined;
};
