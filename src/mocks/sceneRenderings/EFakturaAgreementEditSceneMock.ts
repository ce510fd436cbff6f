import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EFakturaAgreementEditSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_AGREEMENT_EDIT,
  type: SceneType.EFAKTURA_AGREEMENT_EDIT,
  contextModel: {},
};
export const EFakturaAgreementEditSceneMockFO = EFakturaAgreementEditSceneMockDK;
export const EFakturaAgreementEditSceneMockNO = EFakturaAgreementEditSceneMockDK;
export const EFakturaAgreementEditSceneMockSE = EFakturaAgreementEditSceneMockDK;
