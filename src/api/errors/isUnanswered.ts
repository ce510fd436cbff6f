import { GlobalErrorCode } from './GlobalErrorCode';
import { VyxApiError } from './VyxApiError';

const codesOfSilence: readonly string[] = [GlobalErrorCode.TIMEOUT, GlobalErrorCode.UNKNOWN];

/**
 * Whether the bank may have done what it was asked for, although the request failed: it hasn't
 * answered, or something on the way has in its place.
 */
export const isUnanswered = (error: unknown) =>
  error instanceof VyxApiError &&
  codesOfSilence.includes(error.code) &&
  (error.statusCode === 0 || error.statusCode >= 500);
