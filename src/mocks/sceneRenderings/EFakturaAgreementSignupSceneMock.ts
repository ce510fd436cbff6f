import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { eFakturaContactFields } from './kit/eFakturaContactFields';

export const EFakturaAgreementSignupSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_AGREEMENT_SIGNUP,
  type: SceneType.EFAKTURA_AGREEMENT_SIGNUP,
  contextModel: {
    sceneTitle: 'Alltid eFaktura',
    submitButtonTitle: 'Aktiver Alltid eFaktura',
    mandatoryFormFields: eFakturaContactFields,
  },
};
export const EFakturaAgreementSignupSceneMockFO = EFakturaAgreementSignupSceneMockDK;
export const EFakturaAgreementSignupSceneMockNO = EFakturaAgreementSignupSceneMockDK;
export const EFakturaAgreementSignupSceneMockSE = EFakturaAgreementSignupSceneMockDK;
