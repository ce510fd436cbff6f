/** The codes of the app's own errors that have a label in the bank's content. */
export const AppErrorCode = {
  InvalidatedBiometrics: 'InvalidatedBiometrics',
  BiometricFallbackLogin: 'BiometricFallbackLogin',
} as const;
export type AppErrorCode = (typeof AppErrorCode)[keyof typeof AppErrorCode];
