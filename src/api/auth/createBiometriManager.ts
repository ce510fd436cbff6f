import type { VyxApi } from '~/api/client/VyxApi';
import { biometricModule } from '~/app/platform/biometrics/biometricModule';

/** Login and signing with the key pair that the phone keeps behind its owner's biometrics. */
export const createBiometriManager = (
  _api: VyxApi,
  texts: { promptTitle: string; promptCancelText: string },
) => {
  // A device that refuses has no biometrics to ask for: the operations themselves say so.
  biometricModule.initialize(texts).catch(() => {});
  const { deleteEnrolment, supportsBiometricSigning, getBiometryType } = biometricModule;
  return { deleteEnrolment, supportsBiometricSigning, getBiometryType };
};

export type BiometricManager = ReturnType<typeof createBiometriManager>;
