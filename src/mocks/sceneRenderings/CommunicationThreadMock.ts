/*
 * Holds the texts for a message thread: the input placeholder, the attachment choices and the
 * alerts for files that are refused.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The size limit is filled in through {{mb}}. No unit follows the placeholder, so the value must
 * bring its own: '10 MB' gives 'må max være 10 MB', whereas a bare 10 would leave the unit out.
 */
export const CommunicationThreadMockDK: SceneRendering = {
  id: SceneType.COMMUNICATION_THREAD,
  type: SceneType.COMMUNICATION_THREAD,
  contextModel: {
    messageInputPlaceholderLabel: 'Skriv her...',
    actionSheetUploadOptionDocumentPickerTitle: 'Vedhæft dokument',
    actionSheetUploadOptionImagePickerTitle: 'Vedhæft billede',
    actionSheetUploadTitle: 'Vedhæft',
    alertAttachmentMaxSizeTitle: 'Filen er for stor',
    alertAttachmentMaxSizeMessage: 'Den vedhæftede fil må max være {{mb}}',
    alertAttachmentMaxSizeOkButton: 'OK',
    alertUnsupportedFileExtensionTitle: 'Filtypen kan ikke vedhæftes',
    alertUnsupportedFileExtensionOkButton: 'OK',
  },
  ...unusedSections,
};
export const CommunicationThreadMockFO = CommunicationThreadMockDK;
export const CommunicationThreadMockNO = CommunicationThreadMockDK;
export const CommunicationThreadMockSE = CommunicationThreadMockDK;
