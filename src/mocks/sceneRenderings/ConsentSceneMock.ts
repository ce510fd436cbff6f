import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const ConsentSceneMockDK: SceneRendering = {
  id: SceneType.GIVE_CONSENT,
  type: SceneType.GIVE_CONSENT,
  contextModel: {
    sceneTitle: 'Samtykke',
    cancelButton: 'Annullér',
    saveButton: 'Gem',
    consentApproved: 'Godkendt',
  },
  ...unusedSections,
};
export const ConsentSceneMockFO = ConsentSceneMockDK;
export const ConsentSceneMockNO = ConsentSceneMockDK;
export const ConsentSceneMockSE = ConsentSceneMockDK;
