/*
 * Demo content for approving a payment with an SMS code: texts for resending and for errors, plus
 * one form field with its validation rules. The field is built by the form helpers when the module
 * loads, and all four exports share it.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, fixedLength, onlyDigits, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The code length of 6 appears in the field label, the fixedLength argument and its message, so
 * change all three together.
 */
export const PaymentOtpVerificationSceneMockDK: SceneRendering = {
  id: 'PAYMENT_OTP_VERIFICATION',
  type: SceneType.PAYMENT_OTP_VERIFICATION,
  contextModel: {
    sceneTitle: 'Godkend med SMS',
    resendOtpButtonLabel: 'Send igen',
    submitButtonLabel: 'Ok',
    optCodeErrorMessage: 'Forkert kode, prøv igen',
    otpResendLimitExceededMessage: 'Du har bedt om for mange nye SMS-koder. Prøv igen senere.',
    otpResendLimitExceededTitle: 'For mange nye koder',
    mandatoryFormFields: {
      otpCode: field(
        'Skriv den 6 cifret SMS kode',
        required('Koden skal udfyldes'),
        onlyDigits('Kun tal er tilladt'),
        fixedLength(6, 'Koden skal være på 6 cifre'),
      ),
    },
  },
  ...unusedSections,
};
export const PaymentOtpVerificationSceneMockFO = PaymentOtpVerificationSceneMockDK;
export const PaymentOtpVerificationSceneMockNO = PaymentOtpVerificationSceneMockDK;
export const PaymentOtpVerificationSceneMockSE = PaymentOtpVerificationSceneMockDK;
