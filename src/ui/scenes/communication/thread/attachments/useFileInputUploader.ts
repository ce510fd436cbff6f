import { useState } from 'react';
import type { UploadedAttachmentFile } from '~/api/types/messages';

/** A file on its way to the bank, or there already. */
export type UploadAttachmentItem = {
  readonly filename: string;
  readonly viewId: string;
  /** Bytes sent so far. */
  readonly progress: number;
  /** Bytes to send. */
  readonly total: number;
  readonly uploadReady: boolean;
  readonly attachmentFile?: UploadedAttachmentFile;
};

export const extractFiles = (items: readonly UploadAttachmentItem[]) =>
  items.flatMap(({ attachmentFile }) => attachmentFile ?? []);

/** The attachments of a message that is being written. Several can be uploaded side by side. */
export const useFileInputUploader = () => {
  const [uploadAttachmentItems, setItems] = useState<readonly UploadAttachmentItem[]>([]);

  const change = (viewId: string, fields: Partial<UploadAttachmentItem>) =>
    setItems((items) =>
      items.map((item) => (item.viewId === viewId ? { ...item, ...fields } : item)),
    );

  return {
    uploadAttachmentItems,
    addFile: (filename: string, viewId: string) =>
      setItems((items) => [
        ...items,
        { filename, viewId, progress: 0, total: 1, uploadReady: false },
      ]),
    updateFile: (viewId: string, progress: number, total?: number) =>
      change(viewId, { progress, ...(total && { total }) }),
    uploadFileDone: (viewId: string, attachmentFile: UploadedAttachmentFile) =>
      change(viewId, { uploadReady: true, attachmentFile }),
    removeAttachmentItem: (viewId: string) =>
      setItems((items) => items.filter((item) => item.viewId !== viewId)),
    reset: () => setItems([]),
    /** Brings back what belonged to a message that could not be sent. */
    restore: (unsent: readonly UploadAttachmentItem[]) =>
      setItems((items) => [...unsent, ...items]),
  };
};
