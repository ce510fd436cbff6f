import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const SortSelfServiceAgreementsSceneMockDK: SceneRendering = {
  id: SceneType.SORT_SELF_SERVICE_AGREEMENTS,
  type: SceneType.SORT_SELF_SERVICE_AGREEMENTS,
  contextModel: {},
};
export const SortSelfServiceAgreementsSceneMockFO = SortSelfServiceAgreementsSceneMockDK;
export const SortSelfServiceAgreementsSceneMockNO = SortSelfServiceAgreementsSceneMockDK;
export const SortSelfServiceAgreementsSceneMockSE = SortSelfServiceAgreementsSceneMockDK;
