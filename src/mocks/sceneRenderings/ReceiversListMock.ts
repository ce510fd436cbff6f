import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const ReceiversListMockDK: SceneRendering = {
  id: SceneType.RECEIVERS_LIST,
  type: SceneType.RECEIVERS_LIST,
  contextModel: {
    sceneTitle: 'Andre konti',
    secondarySceneTitle: 'Vælg modtager',
    receiverActionSheetTitle: 'Modtager',
    actionSheetItemEditTitle: 'Redigér',
    actionSheetItemDeleteTitle: 'Slet',
    modalDeleteReceiverAlertTitle: 'Slet modtager',
    modalDeleteReceiverAlertMessage: 'Er du sikker på, at du vil slette modtageren?',
    modalDeleteReceiverAlertDismissButtonTitle: 'Annuller',
    modalDeleteReceiverAlertAcceptButtonTitle: 'Slet',
  },
  ...unusedSections,
};
export const ReceiversListMockFO = ReceiversListMockDK;
export const ReceiversListMockNO = ReceiversListMockDK;
export const ReceiversListMockSE = ReceiversListMockDK;
