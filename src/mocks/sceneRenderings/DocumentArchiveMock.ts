import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const DocumentArchiveMockDK: SceneRendering = {
  id: SceneType.DOCUMENT_ARCHIVE,
  type: SceneType.DOCUMENT_ARCHIVE,
  contextModel: {
    sceneTitle: 'Arkiv',
    noDocumentItemsBody: 'Her vises dine dokumenter, når du har nogen.',
    noDocumentItemsTitle: 'Arkivet er tomt',
    eArchiveTypeLabel: 'EArkiv',
    quillMarkTypeLabel: 'QuillMark',
    eInvoiceTypeLabel: 'EFaktura',
    eInvoiceWithAutogiroTypeLabel: 'E-faktura/Autogiro',
    bsTypeLabel: 'Betalingsservice',
    unknownTypeLabel: 'Ukendt',
    documentReadStatusLabel: 'Læst',
    documentUnreadStatusLabel: 'Ulæst',
    documentUnknownStatusLabel: 'Ukendt',
    documentDeletedStatusLabel: 'Slettet',
    documentPaidStatusLabel: 'Betalt',
    documentReceivedStatusLabel: 'Modtaget',
    documentSignedStatusLabel: 'Underskrevet',
  },
  ...unusedSections,
};
export const DocumentArchiveMockFO = DocumentArchiveMockDK;
export const DocumentArchiveMockNO = DocumentArchiveMockDK;
export const DocumentArchiveMockSE = DocumentArchiveMockDK;
