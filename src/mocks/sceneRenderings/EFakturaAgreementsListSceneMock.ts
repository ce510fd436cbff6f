import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const EFakturaAgreementsListSceneMockDK: SceneRendering = {
  id: SceneType.EFAKTURA_AGREEMENTS_LIST,
  type: SceneType.EFAKTURA_AGREEMENTS_LIST,
  contextModel: {
    sceneTitle: 'eFaktura-avtaler',
    signupCardBody: 'Få eFaktura automatisk fra alle selskaper som bruker tjenesten.',
    signupCardButtonLabel: 'Aktiver',
    signupCardTitle: 'Alltid eFaktura',
    activatedCardBody: 'Det kan ta noen bankdager før avtalene vises her.',
    activatedCardTitle: 'Alltid eFaktura er aktivert',
    alltidEFakturaActivated: 'Alltid eFaktura er på',
    blockCreditorDialogTitle: 'Ønsker du å deaktivere eFaktura fra {{creditor}}',
    blockCreditorDialogBody: 'Du får ikke lenger eFaktura fra selskapet.',
    blockCreditorDialogActionApprove: 'Deaktiver',
    blockCreditorDialogActionCancel: 'Avbryt',
    unblockCreditorDialogTitle: 'Ønsker du å aktivere eFaktura fra {{creditor}}',
    unblockCreditorDialogBody: 'Du får eFaktura fra selskapet igjen.',
    unblockCreditorDialogActionApprove: 'Aktiver',
    unblockCreditorDialogActionCancel: 'Annuller',
    alltidEFakturaContextMenuTitle: 'Vælg',
    editContactInformationButtonTitle: 'Rediger kontaktinformasjon',
    deactivateAlltidEFakturaButtonTitle: 'Deaktiver Alltid eFaktura',
    deactivateAlltidEFakturaDialogTitle: 'Deaktivere Alltid eFaktura?',
    deactivateAlltidEFakturaDialogBody: 'Du må da selv godta eFaktura fra hvert selskap.',
    deactivateAlltidEFakturaConfirmationTitle: 'Alltid eFaktura er deaktivert',
    deactivateAlltidEFakturaConfirmationBody:
      'Du får ikke lenger eFaktura automatisk fra nye selskaper.',
    deactivateAlltidEFakturaConfirmationActionApprove: 'Deaktiver',
    deactivateAlltidEFakturaConfirmationActionCancel: 'Avbryt',
    actionDialogTitle: 'Velg',
  },
};
export const EFakturaAgreementsListSceneMockFO = EFakturaAgreementsListSceneMockDK;
export const EFakturaAgreementsListSceneMockNO = EFakturaAgreementsListSceneMockDK;
export const EFakturaAgreementsListSceneMockSE = EFakturaAgreementsListSceneMockDK;
