import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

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
