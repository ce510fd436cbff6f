import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const ReceiverEditMockDK: SceneRendering = {
  id: SceneType.RECEIVER_EDIT,
  type: SceneType.RECEIVER_EDIT,
  contextModel: {
    sceneTitle: 'Gem modtager',
    editReceiverButtonTitle: 'Gem',
  },
  ...unusedSections,
};
export const ReceiverEditMockFO = ReceiverEditMockDK;
export const ReceiverEditMockNO = ReceiverEditMockDK;
export const ReceiverEditMockSE = ReceiverEditMockDK;
