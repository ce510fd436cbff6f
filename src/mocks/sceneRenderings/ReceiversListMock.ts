import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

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
