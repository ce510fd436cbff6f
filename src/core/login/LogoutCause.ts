/** Reads both ways: cause to number, and number to the cause's name. */
export const LogoutCause = {
  MANUAL: 0,
  SESSION_TIMEOUT: 1,
  ERROR: 2,
  0: 'MANUAL',
  1: 'SESSION_TIMEOUT',
  2: 'ERROR',
} as const;
export type LogoutCause = Extract<(typeof LogoutCause)[keyof typeof LogoutCause], number>;
