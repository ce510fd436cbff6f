import { DocumentStatus, SignedDocumentType } from '~/api/types/enums';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';

const typeLabels = {
  [SignedDocumentType.E_ARCHIVE]: 'eArchiveTypeLabel',
  [SignedDocumentType.QUILL_MARK]: 'quillMarkTypeLabel',
  [SignedDocumentType.E_INVOICE]: 'eInvoiceTypeLabel',
  [SignedDocumentType.UNKNOWN]: 'unknownTypeLabel',
  [SignedDocumentType.BS_DOCUMENT]: 'bsTypeLabel',
  [SignedDocumentType.E_INVOICE_WITH_AUTOGIRO]: 'eInvoiceWithAutogiroTypeLabel',
} as const;

const statusLabels = {
  [DocumentStatus.UNKNOWN]: 'documentUnknownStatusLabel',
  [DocumentStatus.READ]: 'documentReadStatusLabel',
  [DocumentStatus.UNREAD]: 'documentUnreadStatusLabel',
  [DocumentStatus.DELETED]: 'documentDeletedStatusLabel',
  [DocumentStatus.PAID]: 'documentPaidStatusLabel',
  [DocumentStatus.RECEIVED]: 'documentReceivedStatusLabel',
  [DocumentStatus.SIGNED]: 'documentSignedStatusLabel',
} as const;

const icons: Record<SignedDocumentType, IconN80Name> = {
  [SignedDocumentType.E_ARCHIVE]: 'document',
  [SignedDocumentType.QUILL_MARK]: 'document',
  [SignedDocumentType.E_INVOICE]: 'eFaktura',
  [SignedDocumentType.UNKNOWN]: 'document',
  [SignedDocumentType.BS_DOCUMENT]: 'betalingsservice',
  [SignedDocumentType.E_INVOICE_WITH_AUTOGIRO]: 'eFaktura',
};

export type DocumentArchiveLabelKey =
  (typeof typeLabels)[SignedDocumentType] | (typeof statusLabels)[DocumentStatus];
type Labels = Record<DocumentArchiveLabelKey, string>;

// The bank may have kinds and states that are newer than the app.

export const mapTypeToIcon = (type: SignedDocumentType): IconN80Name | undefined => icons[type];

export const mapDocumentTypeToLabel = (type: SignedDocumentType, labels: Labels): string =>
  labels[typeLabels[type]] ?? type;

export const mapDocumentStatusToLabel = (status: DocumentStatus, labels: Labels): string =>
  labels[statusLabels[status]] ?? status;
