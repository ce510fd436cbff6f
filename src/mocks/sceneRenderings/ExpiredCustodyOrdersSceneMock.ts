import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const ExpiredCustodyOrdersSceneMockDK: SceneRendering = {
  id: SceneType.EXPIRED_CUSTODY_ORDERS,
  type: SceneType.EXPIRED_CUSTODY_ORDERS,
  contextModel: {
    sceneTitle: 'Udløbne ordrer',
  },
  ...unusedSections,
};
export const ExpiredCustodyOrdersSceneMockFO = ExpiredCustodyOrdersSceneMockDK;
export const ExpiredCustodyOrdersSceneMockNO = ExpiredCustodyOrdersSceneMockDK;
export const ExpiredCustodyOrdersSceneMockSE = ExpiredCustodyOrdersSceneMockDK;
