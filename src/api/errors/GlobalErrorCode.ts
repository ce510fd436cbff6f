/** Codes of failures that the back end did not name. */
export const GlobalErrorCode = {
  TIMEOUT: 'TIMEOUT',
  UNKNOWN: 'UNKNOWN',
  OFFLINE: 'OFFLINE',
} as const;
export type GlobalErrorCode = (typeof GlobalErrorCode)[keyof typeof GlobalErrorCode];
