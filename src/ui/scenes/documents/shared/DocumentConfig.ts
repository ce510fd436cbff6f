import type { SignedDocumentFileBase64 } from '~/api/types/documents';

/** Where a document comes from. */
export const DocumentType = {
  ATTACHED: 'Attached document',
  SIGNED: 'Signed document',
  SCANNED: 'Scanned document',
  PDF: 'PDF document',
} as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];

export type DocumentConfig =
  | { readonly type: typeof DocumentType.ATTACHED; readonly attachmentKey: string }
  | { readonly type: typeof DocumentType.SIGNED; readonly documentKey: string }
  | {
      readonly type: typeof DocumentType.SCANNED;
      readonly imageUrl?: string;
      /** Both or neither: the voucher that the picture belongs to. */
      readonly voucherId?: string;
      readonly transactionCombinedKey?: string;
    }
  | { readonly type: typeof DocumentType.PDF; readonly document: SignedDocumentFileBase64 };

/** What the screen that shows a document is opened with. */
export type DocumentViewerPayload = {
  readonly documentConfig: DocumentConfig;
  readonly sceneTitle?: string;
  readonly shareSceneTitle?: string;
};
