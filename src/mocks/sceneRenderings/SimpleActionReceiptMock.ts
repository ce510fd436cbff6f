import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SimpleActionReceiptMockDK: SceneRendering = {
  id: SceneType.SIMPLE_ACTION_RECEIPT,
  type: SceneType.SIMPLE_ACTION_RECEIPT,
  contextModel: {
    sceneTitle: '',
  },
  ...unusedSections,
};
export const SimpleActionReceiptMockFO = SimpleActionReceiptMockDK;
export const SimpleActionReceiptMockNO = SimpleActionReceiptMockDK;
export const SimpleActionReceiptMockSE = SimpleActionReceiptMockDK;
