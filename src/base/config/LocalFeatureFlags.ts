/** Switches of this build, as opposed to those that the content service sends. */
export type LocalFeatureFlags = { SsnPinLogin: boolean; EFakturaMenuNO: boolean };
