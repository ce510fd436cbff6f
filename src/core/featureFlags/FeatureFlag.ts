import type { LocalFeatureFlags } from '~/base/config/LocalFeatureFlags';

export const FeatureFlag = {
  /** Offers the login by national id and PIN. */
  SSN_PIN_LOGIN: 'SsnPinLogin',
  EFAKTURA_MENU_NO: 'EFakturaMenuNO',
} as const satisfies Record<string, keyof LocalFeatureFlags>;
export type FeatureFlag = (typeof FeatureFlag)[keyof typeof FeatureFlag];
