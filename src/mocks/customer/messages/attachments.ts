/*
 * Keeps the files a visitor uploads and reads attachments back as base64. keepUploadedFile hands
 * out the key by which a message later refers to its file, and readAttachment turns to sample
 * files for keys that have no readable upload.
 */
import type { GetCommunicationAttachmentResponse } from '~/api/types/messages';
import { keep } from '~/mocks/customer/keep';
import { sampleJpegFile, samplePdfFile, samplePngFile } from '~/mocks/stubs/messages/sampleFiles';
import { bytesToBase64 } from '~/platform/crypto/base64';

/** A file as a browser hands it over. Phones give only its name. */
type UploadedFile = { readonly name: string; readonly type?: string } & Partial<
  Pick<Blob, 'arrayBuffer'>
>;

const getUploads = keep(() => new Map<string, UploadedFile>());

type PhoneForm = { getParts(): readonly unknown[] };
type BrowserForm = { get(name: string): unknown };

export const keepUploadedFile = (form: PhoneForm | BrowserForm) => {
  const file = ('getParts' in form ? form.getParts()[0] : form.get('attachments')) as UploadedFile;
  // Counting up from the size gives unique keys because uploads are never removed singly, only all
  // at once on reset.
  const fileKey = `upload-${getUploads().size + 1}`;
  getUploads().set(fileKey, file);
  return { fileKey, fileName: file.name };
};

export const getUploadedFileName = (fileKey: string) => getUploads().get(fileKey)?.name ?? '';

const samples = { offer: samplePdfFile, receipt: sampleJpegFile } as const;

const isSample = (key: string): key is keyof typeof samples => key in samples;

export const readAttachment = async (
  attachmentKey: string,
): Promise<GetCommunicationAttachmentResponse> => {
  const file = getUploads().get(attachmentKey);
  // A phone's upload has no bytes to read here, so it comes back as the sample PNG.
  if (!file?.arrayBuffer) {
    return isSample(attachmentKey) ? samples[attachmentKey] : samplePngFile;
  }
  return {
    content: bytesToBase64(new Uint8Array(await file.arrayBuffer())),
    mimeType: file.type ?? '',
    filename: file.name,
  };
};
