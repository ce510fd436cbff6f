import { getNativeModule } from '~/platform/nativeModule/getNativeModule';
import { NotSupportedError } from '~/platform/nativeModule/NotSupportedError';
import type { BiometricModule } from './types';

const refuse = async () => {
  throw new NotSupportedError('BiometricManager');
};

/** A device without the module has nothing to set up and no enrolment to delete. */
const unsupportedBiometrics: BiometricModule = {
  initialize: async () => undefined,
  createEnrolPackage: refuse,
  createLogonPackage: refuse,
  simplePrompt: refuse,
  createSigningPackage: refuse,
  deleteEnrolment: async () => undefined,
  supportsBiometricSigning: async () => false,
  getBiometryType: refuse,
};

export const biometricModule =
  getNativeModule<BiometricModule>('BiometricManager') ?? unsupportedBiometrics;
