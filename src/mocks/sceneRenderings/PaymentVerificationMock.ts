/*
 * Demo content for the payment reference and message step, pairing texts with form fields and
 * their validation rules. Shared rules feed a default set of fields used by DK, FO and NO. SE
 * starts from that content and replaces two of the fields.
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
 * One rule object, used in numberRules and again for the SE message field.
 */
const mandatory = required('Required');
/**
 * The limits are repeated in the messages, 25 and 3, so change number and text together.
 */
const numberRules = [
  mandatory,
  onlyDigits('Only numbers allowed'),
  maxLength(25, 'Maximum 25 characters'),
  minLength(3, 'Minimum 3 characters'),
];
/**
 * numberRules is spread so that field gets the rules as separate arguments. advisText has no
 * required rule, and the context model has warning texts for an empty message.
 */
const mandatoryFormFields = {
  oCR: field('OCR', ...numberRules),
  kid: field('KID', ...numberRules),
  advisText: field('Meddelande', maxLength(44, 'Maximum 44 characters', 1)),
};

export const PaymentVerificationMockDK: SceneRendering = {
  id: SceneType.PAYMENT_VERIFICATION,
  type: SceneType.PAYMENT_VERIFICATION,
  contextModel: {
    sceneTitle: 'Udfyld',
    submitButton: 'Næste',
    modalEmptyFieldWarningTitle: 'Meldingen er tom',
    modalEmptyFieldWarningMessage:
      'Du har ikke skrevet en melding til mottakeren. Vil du fullføre betalingen likevel?',
    modalEmptyFieldWarningButtonCancel: 'Avbryt',
    modalEmptyFieldWarningButtonApprove: 'Fortsett',
    selectButtonOCR: 'OCR',
    selectButtonAdvisText: 'Meddelande',
    invalidKidText: 'KID-nummeret er ikke gyldig',
    mandatoryFormFields,
  },
  ...unusedSections,
};
export const PaymentVerificationMockFO = PaymentVerificationMockDK;
export const PaymentVerificationMockNO = PaymentVerificationMockDK;

/**
 * kid is kept from the default set. oCR lowers the minimum from 3 to 2, and advisText becomes
 * required with its maximum raised from 44 to 140.
 */
export const PaymentVerificationMockSE: SceneRendering = {
  ...PaymentVerificationMockDK,
  contextModel: {
    ...PaymentVerificationMockDK.contextModel,
    mandatoryFormFields: {
      ...mandatoryFormFields,
      oCR: field(
        'OCR',
        required('Påkrævet'),
        onlyDigits('Only numbers allowed'),
        maxLength(25, 'Maximum 25 characters'),
        minLength(2, 'Minimum 2 characters', 2),
      ),
      advisText: field('Meddelande', mandatory, maxLength(140, 'Maximum 140 characters', 1)),
    },
  },
};
