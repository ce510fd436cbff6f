/** How the device recognises its owner. */
export const BiometricAuthenticationSupport = {
  TOUCH: 'Touch',
  FACE: 'Face',
  NONE: 'None',
} as const;
export type BiometricAuthenticationSupport =
  (typeof BiometricAuthenticationSupport)[keyof typeof BiometricAuthenticationSupport];
