import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const EFakturaSEAgreementsListSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
  type: SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
  contextModel: {
    sceneTitle: 'E-faktura-aftaler',
    signupCardBody: 'Modtag dine regninger direkte i mobilbanken.',
    signupCardButtonLabel: 'Tilmeld',
    signupCardTitle: 'E-faktura',
    addCreditorCardBody: 'Der kan gå nogle bankdage, før de virksomheder, du tilføjer, vises her.',
    addCreditorCardButtonLabel: 'Tilføj virksomhed',
    addCreditorCardTitle: 'Tilføj virksomheder',
    eFakturaSEActivated: 'E-faktura er slået til',
    removeCreditorDialogTitle: 'Ønsker du at deaktivere E-Faktura fra {{creditor}}',
    removeCreditorDialogBody: 'Du modtager så ikke længere E-faktura fra virksomheden.',
    removeCreditorDialogActionApprove: 'Deaktiver',
    removeCreditorDialogActionCancel: 'Annuller',
    eFakturaSEContextMenuTitle: 'Vælg',
    eFakturaSEButtonTitle: 'Afmeld E-faktura',
    eFakturaSEDialogTitle: 'Afmeld E-faktura?',
    eFakturaSEDialogBody: 'Du modtager så ikke længere regninger i mobilbanken.',
    eFakturaSEConfirmationTitle: 'E-faktura er afmeldt',
    eFakturaSEConfirmationBody: 'Du modtager ikke længere E-faktura.',
    eFakturaSEConfirmationActionApprove: 'Afmeld',
    eFakturaSEConfirmationActionCancel: 'Annuller',
    actionDialogTitle: 'Vælg',
    creditorAgreementIsBeingCanceled: 'Agreement is being cancelled',
  },
};
export const EFakturaSEAgreementsListSceneMockFO = EFakturaSEAgreementsListSceneMockDK;
export const EFakturaSEAgreementsListSceneMockNO = EFakturaSEAgreementsListSceneMockDK;
export const EFakturaSEAgreementsListSceneMockSE = EFakturaSEAgreementsListSceneMockDK;
