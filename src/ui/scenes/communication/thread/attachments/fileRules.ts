import type { CommunicationConfiguration } from '~/api/types/messages';

const BYTES_PER_MEGABYTE = 1024 * 1024;

/** Without its dot, in lower case; empty when there is none, also for names such as ".profile". */
export const getFileExtension = (path: string) => {
  const lastDot = path.lastIndexOf('.');
  return lastDot > 0 ? path.slice(lastDot + 1).toLowerCase() : '';
};

const removeDot = (extension: string) => extension.replace('.', '');

export const isFileSupported = (
  path: string,
  { allowedFileExtensions }: CommunicationConfiguration,
) =>
  Boolean(
    allowedFileExtensions?.some(
      (extension) => removeDot(extension).toLowerCase() === getFileExtension(path),
    ),
  );

/** The n-th nameless picture of a conversation. */
export const filenameFallback = (uri: string, count: number) =>
  `image-${count}.${getFileExtension(uri)}`;

export const formatMaxAttachmentSize = ({ maxAttachmentSizeInBytes }: CommunicationConfiguration) =>
  `${maxAttachmentSizeInBytes / BYTES_PER_MEGABYTE}MB`;
