import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const BiometricMigrationDisclaimerMockDK: SceneRendering = {
  id: SceneType.BIOMETRIC_MIGRATION_DISCLAIMER,
  type: SceneType.BIOMETRIC_MIGRATION_DISCLAIMER,
  contextModel: {},
};
export const BiometricMigrationDisclaimerMockFO = BiometricMigrationDisclaimerMockDK;
export const BiometricMigrationDisclaimerMockNO = BiometricMigrationDisclaimerMockDK;
export const BiometricMigrationDisclaimerMockSE = BiometricMigrationDisclaimerMockDK;
