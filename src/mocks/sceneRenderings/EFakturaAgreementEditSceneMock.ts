import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { eFakturaContactFields } from './kit/eFakturaContactFields';

export const EFakturaAgreementEditSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_AGREEMENT_EDIT,
  type: SceneType.EFAKTURA_AGREEMENT_EDIT,
  contextModel: {
    sceneTitle: 'Rediger kontaktinformasjon',
    submitButtonTitle: 'Lagre',
    editConfirmationTitle: 'Lagret',
    editConfirmationBody: 'Kontaktinformasjonen er oppdatert.',
    mandatoryFormFields: eFakturaContactFields,
  },
};
export const EFakturaAgreementEditSceneMockFO = EFakturaAgreementEditSceneMockDK;
export const EFakturaAgreementEditSceneMockNO = EFakturaAgreementEditSceneMockDK;
export const EFakturaAgreementEditSceneMockSE = EFakturaAgreementEditSceneMockDK;
