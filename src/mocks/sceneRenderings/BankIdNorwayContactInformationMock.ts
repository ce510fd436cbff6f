/*
 * Holds the texts for ordering a BankID: confirming contact details, signing the documents and
 * showing a receipt. Signing has separate texts for failure and for cancellation. One object
 * serves the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * A failed signing asks the customer to try later, while a cancelled one points to the action
 * center, where the documents can still be signed. Keep the two sets distinct when rewording,
 * because they tell the customer to do different things. Each outcome also has its own button key,
 * although all three currently read 'Close'.
 */
export const BankIdNorwayContactInformationMockDK: SceneRendering = {
  id: SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION,
  type: SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION,
  contextModel: {
    sceneTitle: 'Order BankID',
    informationTitle: 'Is your contact information correct?',
    informationBody: 'We use your phone number and e-mail address to confirm the order.',
    phoneLabel: 'Phone',
    emailLabel: 'E-mail',
    editButtonText: 'Edit',
    orderBankIdButtonText: 'Order BankID',
    receiptTitle: 'BankID ordered',
    receiptMessage: 'Du får passordet på e-post. Har du ikke en kodebrikke, kommer den i posten.',
    receiptCloseButtonText: 'Close',
    signDocumentTitle: 'Les og signer',
    signDocumentBody:
      'Les og signer dokumentene til bestillingen. Uten signaturen blir ikke BankID aktivert.',
    signDocumentButtonText: 'Signer',
    signingErrorTitle: 'Signing failed',
    signingErrorBody: 'The documents could not be signed. Please try again later.',
    signingErrorButtonText: 'Close',
    signingCancelledTitle: 'Signing cancelled',
    signingCancelledBody: 'You can still sign the documents in the action center.',
    signingCancelledButtonText: 'Close',
  },
  ...unusedSections,
};
export const BankIdNorwayContactInformationMockFO = BankIdNorwayContactInformationMockDK;
export const BankIdNorwayContactInformationMockNO = BankIdNorwayContactInformationMockDK;
export const BankIdNorwayContactInformationMockSE = BankIdNorwayContactInformationMockDK;
