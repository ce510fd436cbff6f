import { useSignedDocument } from '~/api/queries/documents/useSignedDocument';
import { useGetCommunicationAttachment } from '~/api/queries/messages/useGetCommunicationAttachment';
import { useViewScanAndPayVoucher } from '~/api/queries/scanAndPay/useViewScanAndPayVoucher';
import { SignedDocumentFormat } from '~/api/types/enums';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type DocumentConfig, DocumentType } from '../shared/DocumentConfig';
import { type DocumentContent, readFile } from './documentContent';

const getVoucher = (config: DocumentConfig) =>
  config.type === DocumentType.SCANNED && config.voucherId && config.transactionCombinedKey
    ? { voucherId: config.voucherId, transactionCombinedKey: config.transactionCombinedKey }
    : undefined;

/** Gets a document from where it is kept. */
export const useDocument = (config: DocumentConfig) => {
  const attachment = useGetCommunicationAttachment(
    config.type === DocumentType.ATTACHED ? { attachmentKey: config.attachmentKey } : undefined,
  );
  const archived = useSignedDocument(
    config.type === DocumentType.SIGNED ? { documentKey: config.documentKey } : undefined,
  );
  const voucher = useViewScanAndPayVoucher(getVoucher(config));
  const queries = [attachment, archived, voucher];
  const error = queries.find((query) => query.error)?.error;
  useErrorHandler(error, NAVIGATE_BACK_ERROR_CONFIG);

  const getContent = (): DocumentContent | undefined => {
    switch (config.type) {
      case DocumentType.ATTACHED: {
        if (!attachment.data) {
          return undefined;
        }
        const { content, mimeType, filename } = attachment.data;
        return readFile({
          documentFormat: SignedDocumentFormat.BASE_64,
          documentBase64: { content, mimeType, fileName: filename },
        });
      }
      case DocumentType.SIGNED:
        return archived.data && readFile(archived.data);
      case DocumentType.SCANNED: {
        const url = config.imageUrl ?? voucher.data?.imgUrl;
        return url ? { kind: 'web', page: { url } } : undefined;
      }
      case DocumentType.PDF:
        return readFile(config.document);
      default:
        return undefined;
    }
  };

  return { content: getContent(), isLoading: queries.some(({ isLoading }) => isLoading), error };
};
