import { AppErrorCode } from './AppErrorCode';

/** The fingerprints or faces that the device knows have changed since the customer enrolled. */
export class InvalidatedBiometricsError extends Error {
  readonly code = AppErrorCode.InvalidatedBiometrics;

  constructor(message: string = AppErrorCode.InvalidatedBiometrics) {
    super(message);
  }
}
