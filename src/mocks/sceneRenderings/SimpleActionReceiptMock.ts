import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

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
