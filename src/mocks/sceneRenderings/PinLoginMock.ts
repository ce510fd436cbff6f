/*
 * Demo texts for logging in with a PIN: failed attempts, switching user, a forgotten PIN and the
 * biometric prompt. The four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The wording assumes a limit of three attempts. The first wrong code gives failedAttempt1, the
 * second gives failedAttempt2, which announces the last try, and the dialogMaxFailedAttempt texts
 * speak of three wrong codes. A different limit would need these texts rewritten.
 */
export const PinLoginMockDK: SceneRendering = {
  id: SceneType.PIN_LOGIN,
  type: SceneType.PIN_LOGIN,
  contextModel: {
    forgotPin: 'Glemt kode?',
    failedAttempt1: 'Forkert kode prøv igen',
    failedAttempt2: 'Forkert kode, sidste forsøg',
    dialogChangeUserTitle: 'Skift bruger',
    dialogChangeUserMessage:
      'Vil du logge ind som en anden bruger? Du skal logge ind med NemID og vælge en ny kode.',
    dialogChangeUserApproveButton: 'Skift bruger',
    dialogChangeUserRejectButton: 'Annuller',
    dialogForgotPinTitle: 'Glemt kode',
    dialogForgotPinMessage: 'Log ind med NemID for at vælge en ny kode.',
    dialogForgotPinApproveButton: 'Log ind',
    dialogForgotPinRejectButton: 'Annuller',
    dialogMaxFailedAttemptTitle: 'For mange forsøg',
    dialogMaxFailedAttemptMessage:
      'Du har tastet forkert kode tre gange. Log ind med NemID for at vælge en ny kode.',
    dialogMaxFailedAttemptAcceptButton: 'Ok',
    biometricAlertAndroidCancelText: 'Annuller',
    biometricAlertAndroidSensorDescription: 'Rør ved sensoren',
    biometricAlertAndroidSensorErrorDescription: 'Prøv igen',
    biometricAlertAndroidTitle: 'Log ind',
    biometricAlertReason: 'Log ind i mobilbanken',
  },
  ...unusedSections,
};
export const PinLoginMockFO = PinLoginMockDK;
export const PinLoginMockNO = PinLoginMockDK;
export const PinLoginMockSE = PinLoginMockDK;
