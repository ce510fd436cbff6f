import type { UploadAttachmentItem } from './useFileInputUploader';

/** Sending fills nine tenths of the bar, and the bank's answer the last one. */
export const getShownFraction = ({
  progress,
  total,
  uploadReady,
}: Pick<UploadAttachmentItem, 'progress' | 'total' | 'uploadReady'>) =>
  (0.9 * progress) / total + (uploadReady ? 0.1 : 0);
