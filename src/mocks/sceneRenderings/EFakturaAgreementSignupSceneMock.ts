import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const EFakturaAgreementSignupSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_AGREEMENT_SIGNUP,
  type: SceneType.EFAKTURA_AGREEMENT_SIGNUP,
  contextModel: {},
};
export const EFakturaAgreementSignupSceneMockFO = EFakturaAgreementSignupSceneMockDK;
export const EFakturaAgreementSignupSceneMockNO = EFakturaAgreementSignupSceneMockDK;
export const EFakturaAgreementSignupSceneMockSE = EFakturaAgreementSignupSceneMockDK;
