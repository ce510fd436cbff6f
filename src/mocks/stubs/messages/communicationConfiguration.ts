/*
 * Gives the limits for attachments and the file endings allowed. Nothing is drawn, so the answer
 * changes only through overrides.
 */
import type { CommunicationConfiguration } from '~/api/types/messages';
import { stub } from '~/mocks/stubs/kit/stub';

const ALLOWED_FILE_EXTENSIONS_MOCK = [
  '.doc',
  '.docx',
  '.xls',
  '.xlsx',
  '.ppt',
  '.pptx',
  '.pdf',
  '.jpg',
  '.jpeg',
  '.gif',
  '.bmp',
  '.png',
  '.tif',
  '.rtf',
  '.txt',
  '.odt',
  '.ods',
  '.odg',
  '.odp',
  '.html',
  '.htm',
] as const;

/**
 * The overrides come last and win. A list of extensions given there replaces this one entirely.
 */
export const getCommunicationConfigurationResponse = stub<CommunicationConfiguration>(
  (_, overrides) => ({
    maxAttachmentSizeInBytes: 10_485_760,
    maxAttachmentCountPerMessage: 20,
    maxPreUploadedFiles: 1,
    allowedFileExtensions: ALLOWED_FILE_EXTENSIONS_MOCK,
    ...overrides,
  }),
);
