import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EFakturaSEAgreementsListSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
  type: SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
  contextModel: {},
};
export const EFakturaSEAgreementsListSceneMockFO = EFakturaSEAgreementsListSceneMockDK;
export const EFakturaSEAgreementsListSceneMockNO = EFakturaSEAgreementsListSceneMockDK;
export const EFakturaSEAgreementsListSceneMockSE = EFakturaSEAgreementsListSceneMockDK;
