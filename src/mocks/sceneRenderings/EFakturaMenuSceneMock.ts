import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const EFakturaMenuSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_MENU,
  type: SceneType.EFAKTURA_MENU,
  contextModel: {
    sceneTitle: 'eFaktura',
    eFakturaAgreementsLinkTitle: 'eFaktura-aftaler',
    eFakturaArchiveLinkTitle: 'eFaktura-arkiv',
  },
};
export const EFakturaMenuSceneMockFO = EFakturaMenuSceneMockDK;
export const EFakturaMenuSceneMockNO = EFakturaMenuSceneMockDK;
export const EFakturaMenuSceneMockSE = EFakturaMenuSceneMockDK;
