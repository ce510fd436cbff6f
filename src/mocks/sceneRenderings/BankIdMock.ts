/*
 * Collects the texts for BankID: details, blocking, renewal, terms and ordering when the customer
 * has none. Status values from the API enum are paired with readable labels through labelMapping,
 * and both links are taken from a shared host constant. The object is built once at module load
 * and exposed under four names. Its wording mixes English, Swedish and Norwegian, whichever export
 * is used.
 */
import { BankIdNorwayStatus } from '~/api/types/bankId';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { BANK_HOST } from '~/mocks/dataContext/demoHosts';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Twelve statuses have a label, and a status outside that list gets none from this mapping.
 * Pending states are kept apart from finished ones: SUSPEND_PENDING gives 'Suspend Pending' while
 * SUSPENDED gives 'Suspended'. The contact and read-more links have the same value, so a test
 * cannot tell from the URL alone which one was opened. The bank card without a BankID has two
 * bodies, one inviting an order and one, for when ordering is disabled, asking the customer to
 * contact the bank.
 */
export const BankIdMockDK: SceneRendering = {
  id: SceneType.BANK_ID,
  type: SceneType.BANK_ID,
  contextModel: {
    sceneTitle: 'BankID',
    detailsName: 'Name',
    detailsBirthDate: 'Date of birth',
    detailsStatus: 'Status',
    detailsIssuerBank: 'Issuing bank',
    detailsValidPeriod: 'Valid period',
    detailsDigipassNumber: 'Code device number',
    detailsServices: 'Services',
    informationText:
      'BankID ar en elektronisk legitimation. Mobilt BankID finns i din telefon och BankID pa fil i din dator.',
    informationReadMoreButton: 'Las mer',
    dialogBlockBankIdButton: 'Block BankID',
    dialogBlockBankIdBody: 'If you block your BankID, you must get a new one from the bank.',
    dialogBlockBankIdHeader: 'Block your BankID?',
    dialogBlockBankIdButtonAccept: 'Block',
    dialogBlockBankIdButtonReject: 'Cancel',
    bankIdNoStatus: labelMapping(
      [BankIdNorwayStatus.CANCELLED, 'Cancelled'],
      [BankIdNorwayStatus.BLOCKED, 'Blocked'],
      [BankIdNorwayStatus.SUSPENDED, 'Suspended'],
      [BankIdNorwayStatus.RENEW, 'Renew'],
      [BankIdNorwayStatus.NOT_ACTIVATED, 'Not Activated'],
      [BankIdNorwayStatus.PROCESSING, 'Processing'],
      [BankIdNorwayStatus.ORDERED, 'Ordered'],
      [BankIdNorwayStatus.DIGIPASS_ORDERED, 'Digipass Ordered'],
      [BankIdNorwayStatus.REVOKE_PENDING, 'Revoke Pending'],
      [BankIdNorwayStatus.ACTIVATION_EXPIRED, 'Activation Expired'],
      [BankIdNorwayStatus.SUSPEND_PENDING, 'Suspend Pending'],
      [BankIdNorwayStatus.REINSTATE_PENDING, 'Reinstate Pending'],
    ),
    contactBankUrl: BANK_HOST,
    readMoreUrl: BANK_HOST,
    renewCardTitle: 'Mobilt BankID',
    renewCardBody: 'Skaffa ett mobilt BankID till den har telefonen.',
    renewCardButtonText: 'Skaffa BankID',
    newDeviceCardTitle: 'Ny telefon eller surfplatta',
    newDeviceCardBody: 'Skaffa ett mobilt BankID till en annan enhet.',
    newDeviceCardButtonText: 'Skaffa BankID',
    listAndBlockBankIdCardTitle: 'Dina BankID',
    listAndBlockBankIdCardBody: 'Se dina BankID och sparra dem som du inte anvander.',
    listAndBlockBankIdCardButtonText: 'Visa BankID',
    termHeader: 'Terms for BankID',
    termBody:
      'The BankID is personal. Keep your password to yourself, and tell the bank at once if your phone is lost.',
    termAcceptTermText: 'I have read and accept the terms',
    termAcceptButtonText: 'Accept',
    termCancelButtonText: 'Cancel',
    noBankIdInBankCardTitle: 'Bestill BankID',
    noBankIdInBankCardBody:
      'Du har ikke BankID hos oss. Ha pass eller nasjonalt ID-kort klart når du bestiller.',
    noBankIdInBankCardOrderFeatureDisabledBody:
      'Du har ikke BankID hos oss. Kontakt banken for å bestille.',
    noBankIdInBankCardButtonText: 'Bestill',
  },
  ...unusedSections,
};
/**
 * Importing a different suffix does not switch language, since these are further names for the DK
 * object.
 */
export const BankIdMockFO = BankIdMockDK;
export const BankIdMockNO = BankIdMockDK;
export const BankIdMockSE = BankIdMockDK;
