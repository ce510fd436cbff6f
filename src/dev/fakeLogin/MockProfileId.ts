/** Whose data the mock back end answers with. */
export const MockProfileId = {
  DEFAULT_DK: 'Default customer - DK',
  DEFAULT_SE: 'Default customer - SE',
  DEFAULT_NO: 'Default customer - NO',
  DEFAULT_FO: 'Default customer - FO',
  /** Without roles, so the app treats the user as a non-customer. */
  NON_CUSTOMER_DK: 'Non-customer - DK',
} as const;
export type MockProfileId = (typeof MockProfileId)[keyof typeof MockProfileId];
