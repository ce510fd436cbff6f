/*
 * Answers uploads, downloads and the question of which attachments are allowed. Uploaded names
 * take their endings from the same list that the configuration hands out, so they always fit it.
 */
import type {
  CommunicationConfiguration,
  GetCommunicationAttachmentResponse,
} from '~/api/types/messages';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { stub } from '~/mocks/stubs/kit/stub';
import { sampleJpegFile, samplePdfFile, samplePngFile } from './sampleFiles';

export const ALLOWED_FILE_EXTENSIONS_MOCK = [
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
 * Kept outside the functions, so that a second upload gets another key than the first. Downloads
 * have their own generator, so uploads do not shift which sample file comes next.
 */
const uploads = createFakerInstance();
const downloads = createFakerInstance();

export const createCommunicationAttachmentResponse = () => ({
  files: [
    {
      fileKey: uploads.uuid(),
      fileName: `${uploads.adjective()}${uploads.pick(ALLOWED_FILE_EXTENSIONS_MOCK)}`,
    },
  ],
});

export const getCommunicationAttachmentResponse = (): GetCommunicationAttachmentResponse =>
  downloads.pick([sampleJpegFile, samplePdfFile, samplePngFile]);

/**
 * The size limit is 10 * 1024 * 1024 bytes. An override of the extensions replaces the whole list.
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
