/** How the customer wants to log in; none is stored until the offer of a PIN has been answered. */
export const LoginStrategyChoice = {
  NATIONAL_SCHEME: 'nationalScheme',
  PIN: 'pin',
  BIOMETRICS: 'biometrics',
  /** The offer of a PIN was declined. */
  IGNORED: 'ignored',
} as const;
export type LoginStrategyChoice = (typeof LoginStrategyChoice)[keyof typeof LoginStrategyChoice];
