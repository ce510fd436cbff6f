/*
 * Mock texts and form definition for creating or editing an AutoGiro agreement. One scene serves
 * both modes, so titles and submit buttons come in create and edit pairs. The form fields are
 * assembled from shared rule helpers, and further texts cover the search for a company's
 * Bankgironummer.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, maxLength, onlyDigits, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * One rule shared by the three fields below, so they report a missing value with the same message.
 */
const mandatory = required('Feltet skal udfyldes');

/**
 * payeeNumber combines three rules: it must be filled in, hold digits only and have at most 16
 * characters, so a number of 17 digits is too long. The limit is written twice, as the argument
 * and inside the message, and both must be changed together.
 */
export const PaymentAgreementAutoGiroCreateEditSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
  type: SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
  contextModel: {
    sceneTitleCreate: 'Opret aftale',
    sceneTitleEdit: 'Redigér aftale',
    submitButtonCreateTitle: 'Opret',
    submitButtonEditTitle: 'Gem',
    findBankGiroNumberButton: 'Find Bankgironummer',
    autogiroReceiverBgNumber: 'Bankgironummer',
    unknownBgNumber: 'Ukendt Bankgironummer',
    autogiroReceiverName: 'Receiver name',
    autogiroReceiverOrgNumber: 'Organisationsnummer',
    autogiroReceiverPayeeNumber: 'Betalernummer',
    searchBankGiroNumberSceneTitle: 'Søg virksomhed',
    searchSelectBankSectorTitle: 'Branche',
    searchSelectBankSectorPlaceholder: 'Vælg branche',
    searchInputPlaceholder: 'Søg efter virksomhed',
    autoGiroEditInfoText:
      'Ændringer før kl. 22.00 på hverdage gælder for betalinger med AutoGiro fra næste dag. Der kan gå op til 3 bankdage.',
    mandatoryFormFields: {
      debitor: field('Fra konto', mandatory),
      bgNumber: field('Bankgironummer', mandatory, onlyDigits('Kun tal er tilladt')),
      payeeNumber: field(
        'Payee number',
        mandatory,
        onlyDigits('Kun tal er tilladt'),
        maxLength(16, 'Maks 16 teikn er tillatne'),
      ),
    },
  },
  ...unusedSections,
};
export const PaymentAgreementAutoGiroCreateEditSceneMockFO =
  PaymentAgreementAutoGiroCreateEditSceneMockDK;
export const PaymentAgreementAutoGiroCreateEditSceneMockNO =
  PaymentAgreementAutoGiroCreateEditSceneMockDK;
export const PaymentAgreementAutoGiroCreateEditSceneMockSE =
  PaymentAgreementAutoGiroCreateEditSceneMockDK;
