/*
 * Holds the texts for switching on biometric login, with separate wording for face and fingerprint
 * recognition and for the Android prompt.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The title and the image alt text both come in a face and a fingerprint version, so a change to
 * one method's wording usually touches two keys. The prompt reason is shared, as its key is not
 * tied to Android.
 */
export const ActivateBiometricMockDK: SceneRendering = {
  id: SceneType.ACTIVATE_BIOMETRIC,
  type: SceneType.ACTIVATE_BIOMETRIC,
  contextModel: {
    sceneTitleFaceId: 'Log ind med ansigtsgenkendelse',
    sceneTitleTouchId: 'Log ind med fingeraftryk',
    activateBiometricDescription:
      'Log hurtigere og lige så sikkert på din mobilbank uden at taste din kode.',
    acceptButtonLabel: 'Slå til',
    notNowButtonLabel: 'Ikke nu',
    biometricAlertAndroidCancelText: 'Annuller',
    biometricAlertAndroidSensorDescription: 'Rør ved sensoren',
    biometricAlertAndroidSensorErrorDescription: 'Prøv igen',
    biometricAlertReason: 'Bekræft, at det er dig',
    accessibilityLabelFaceIdImageAltText: 'Et ansigt, der bliver genkendt',
    accessibilityLabelFingerPrintImageAltText: 'Et fingeraftryk',
  },
  ...unusedSections,
};
export const ActivateBiometricMockFO = ActivateBiometricMockDK;
export const ActivateBiometricMockNO = ActivateBiometricMockDK;
export const ActivateBiometricMockSE = ActivateBiometricMockDK;
