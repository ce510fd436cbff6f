/*
 * Mock texts for editing a BS payment agreement. The form has a single field, the account to pay
 * from, and it is required. Both the information text and the receipt mention up to 3 bank days,
 * so that figure has to be changed in both.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const PaymentAgreementBsEditSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_BS_EDIT,
  type: SceneType.PAYMENT_AGREEMENT_BS_EDIT,
  contextModel: {
    sceneTitle: 'Redigér aftale',
    submitButtonTitle: 'Gem',
    approvedTitle: 'Godkendt',
    infoText:
      'Der kan gå op til 3 bankdage, før ændringer slår igennem. Kontakt banken, hvis du har spørgsmål.',
    receiptSuccessTitle: 'Dine ændringer er gemt',
    receiptSuccessText: 'Der kan gå op til 3 bankdage, før ændringerne slår igennem.',
    mandatoryFormFields: { debitor: field('Fra konto', required('Påkrævet')) },
  },
  ...unusedSections,
};
