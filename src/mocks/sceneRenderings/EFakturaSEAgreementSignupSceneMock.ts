import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EFakturaSEAgreementSignupSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP,
  type: SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP,
  contextModel: {},
};
export const EFakturaSEAgreementSignupSceneMockFO = EFakturaSEAgreementSignupSceneMockDK;
export const EFakturaSEAgreementSignupSceneMockNO = EFakturaSEAgreementSignupSceneMockDK;
export const EFakturaSEAgreementSignupSceneMockSE = EFakturaSEAgreementSignupSceneMockDK;
