import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const DocumentMockDK: SceneRendering = {
  id: SceneType.DOCUMENT,
  type: SceneType.DOCUMENT,
  contextModel: {
    sceneTitle: 'Dokumenter',
    documentChooseAllButtonTitle: 'Vælg alle',
    documentDeselectAllButtonTitle: 'Fravælg alle',
    documentSelectedButtonTitle: 'Underskriv valgte',
    noDocumentItemsTitle: 'Ingen dokumenter',
    noDocumentItemsBody: 'Du har ingen dokumenter til underskrift.',
    documentArchiveButtonTitle: 'Gå til arkiv',
    documentItemSubtitlePlural: '{{counter}} dokumenter',
    documentItemSubtitleSingular: '{{counter}} dokument',
    documentSigningSceneTitle: 'Underskriv',
    signingCaseContextMenuActionSign: 'Underskriv',
    signingCaseContextMenuTitle: 'Vælg',
    documentStatusTypes: labelMapping(
      ['ERROR', 'Fejl'],
      ['EXPIRED', 'Udløbet'],
      ['SIGNED_COMPLETE', 'Underskrevet'],
      ['SIGNED_PROCESSING', 'Signering igangværende'],
      ['SIGNED_WAITING_OTHER', 'Afventer andres underskrift'],
      ['UNSIGNED', 'Mangler underskrift'],
    ),
  },
  ...unusedSections,
};
export const DocumentMockFO = DocumentMockDK;
export const DocumentMockNO = DocumentMockDK;
export const DocumentMockSE = DocumentMockDK;
