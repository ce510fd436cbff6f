/*
 * Holds the notice telling users to set up biometric login again, with a single button label and
 * alt texts for two images.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The two alt texts repeat those in the biometric activation mock as separate strings, so a
 * wording change there does not carry over here.
 */
export const BiometricMigrationDisclaimerMockDK: SceneRendering = {
  id: SceneType.BIOMETRIC_MIGRATION_DISCLAIMER,
  type: SceneType.BIOMETRIC_MIGRATION_DISCLAIMER,
  contextModel: {
    sceneTitle: 'Sæt biometrisk login op igen',
    textBody: 'Vi har gjort biometrisk login endnu mere sikkert. Derfor skal du sætte det op igen.',
    buttonLabel: 'OK',
    accessibilityLabelFaceIdImageAltText: 'Et ansigt, der bliver genkendt',
    accessibilityLabelFingerPrintImageAltText: 'Et fingeraftryk',
  },
  ...unusedSections,
};
export const BiometricMigrationDisclaimerMockFO = BiometricMigrationDisclaimerMockDK;
export const BiometricMigrationDisclaimerMockNO = BiometricMigrationDisclaimerMockDK;
export const BiometricMigrationDisclaimerMockSE = BiometricMigrationDisclaimerMockDK;
