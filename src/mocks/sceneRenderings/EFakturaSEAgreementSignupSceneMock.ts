import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const EFakturaSEAgreementSignupSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP,
  type: SceneType.EFAKTURA_SE_AGREEMENT_SIGNUP,
  contextModel: {
    sceneTitle: 'E-faktura',
    submitButtonTitle: 'Tilslut E-Faktura',
    headerLabel: 'Vilkår for E-faktura',
    terms: [
      '<p>Lorem ipsum dolor sit amet, <b>consectetur adipiscing</b> elit.</p>',
      '<ul><li>Sed do eiusmod tempor</li><li>Ut labore et dolore</li><li>Magna aliqua</li></ul>',
      '<p>Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris.</p>',
    ].join(''),
    acceptTermsLabel: 'Jeg accepterer vilkårene',
  },
};
export const EFakturaSEAgreementSignupSceneMockFO = EFakturaSEAgreementSignupSceneMockDK;
export const EFakturaSEAgreementSignupSceneMockNO = EFakturaSEAgreementSignupSceneMockDK;
export const EFakturaSEAgreementSignupSceneMockSE = EFakturaSEAgreementSignupSceneMockDK;
