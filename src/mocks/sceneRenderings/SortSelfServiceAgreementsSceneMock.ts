import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const SortSelfServiceAgreementsSceneMockDK: SceneRendering = {
  id: SceneType.SORT_SELF_SERVICE_AGREEMENTS,
  type: SceneType.SORT_SELF_SERVICE_AGREEMENTS,
  contextModel: {
    sceneTitle: 'Sortér aftaler',
    saveButtonLabel: 'Gem',
    helperTextLabel: 'Hold på en aftale, og træk den til det ønskede sted på listen.',
  },
  ...unusedSections,
};
export const SortSelfServiceAgreementsSceneMockFO = SortSelfServiceAgreementsSceneMockDK;
export const SortSelfServiceAgreementsSceneMockNO = SortSelfServiceAgreementsSceneMockDK;
export const SortSelfServiceAgreementsSceneMockSE = SortSelfServiceAgreementsSceneMockDK;
