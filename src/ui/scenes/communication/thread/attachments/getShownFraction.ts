import type { UploadAttachmentItem } from './useFileInputUploader';

/**
 * Sending fills nine tenths of the bar, and the bank's answer the last one. Bytes are added, not
 * fractions: those of some files add up to a little less than 1, and their bar would never be full.
 */
export const getShownFraction = ({
  progress,
  total,
  uploadReady,
}: Pick<UploadAttachmentItem, 'progress' | 'total' | 'uploadReady'>) =>
  (0.9 * progress + (uploadReady ? 0.1 * total : 0)) / total;
