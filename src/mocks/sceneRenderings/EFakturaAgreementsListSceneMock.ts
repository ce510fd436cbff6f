import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EFakturaAgreementsListSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_AGREEMENTS_LIST,
  type: SceneType.EFAKTURA_AGREEMENTS_LIST,
  contextModel: {},
};
export const EFakturaAgreementsListSceneMockFO = EFakturaAgreementsListSceneMockDK;
export const EFakturaAgreementsListSceneMockNO = EFakturaAgreementsListSceneMockDK;
export const EFakturaAgreementsListSceneMockSE = EFakturaAgreementsListSceneMockDK;
