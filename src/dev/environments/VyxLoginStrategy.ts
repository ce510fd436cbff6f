export const VyxLoginStrategy = {
  /** National identity scheme, PIN or biometrics. */
  Default: 'Default',
  /** The developer tools' login without the national scheme. */
  Fake: 'Fake',
} as const;
export type VyxLoginStrategy = (typeof VyxLoginStrategy)[keyof typeof VyxLoginStrategy];
