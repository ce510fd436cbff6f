/*
 * Mock texts and form definition for creating or editing an AvtaleGiro agreement, with paired
 * titles and buttons for the two modes. The texts mix Danish, Norwegian and English, and the same
 * object is exported for all four countries.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  field,
  maxLength,
  minLength,
  onlyDigits,
  required,
} from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Shared by debitor, accountNumber and ownText; kid has its own required rule with another
 * message, so editing this one leaves kid as it is.
 */
const mandatory = required('Feltet må fylles ut');

/**
 * amountLimit is given no rule and may be left empty, which fits the choice of an agreement
 * without a limit. kid accepts digits only, from 3 to 25 of them: '12' is too short and '123' is
 * long enough.
 */
export const PaymentAgreementAvtaleGiroCreateEditSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
  type: SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
  contextModel: {
    avtaleGiro: 'AvtaleGiro',
    sceneTitleCreate: 'Opret aftale',
    sceneTitleEdit: 'Redigér aftale',
    submitButtonCreateTitle: 'Opret',
    submitButtonEditTitle: 'Gem',
    amountLimitLabel: 'Beløpsgrense',
    amountLimited: 'Med beløpsgrense',
    amountUnlimited: 'Uten beløpsgrense',
    infoText: 'Det kan ta opptil 3 bankdager før endringer trer i kraft.',
    mandatoryFormFields: {
      debitor: field('Fra konto', mandatory),
      accountNumber: field('Kontonummer', mandatory, minLength(10, 'Minst 10 teikn', 2)),
      amountLimit: field('Beløpsgrense'),
      kid: field(
        'KID',
        required('Required'),
        onlyDigits('Only numbers allowed'),
        maxLength(25, 'Maximum 25 characters'),
        minLength(3, 'Minimum 3 characters'),
      ),
      ownText: field('Egen tekst', mandatory, maxLength(20, 'Maks 20 teikn er tillatne')),
    },
  },
  ...unusedSections,
};
export const PaymentAgreementAvtaleGiroCreateEditSceneMockFO =
  PaymentAgreementAvtaleGiroCreateEditSceneMockDK;
export const PaymentAgreementAvtaleGiroCreateEditSceneMockNO =
  PaymentAgreementAvtaleGiroCreateEditSceneMockDK;
export const PaymentAgreementAvtaleGiroCreateEditSceneMockSE =
  PaymentAgreementAvtaleGiroCreateEditSceneMockDK;
