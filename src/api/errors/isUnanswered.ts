import { GlobalErrorCode } from './GlobalErrorCode';
import { isHttpError } from './httpErrors';
import { VyxApiError } from './VyxApiError';
import { VyxApiErrorCode } from './VyxApiErrorCode';
import { parseBodyCode } from './vyxApiErrorMapper';

const codesOfSilence: readonly string[] = [GlobalErrorCode.TIMEOUT, GlobalErrorCode.UNKNOWN];

/** A server on the way has this status too, also after it has passed the request on. */
const isUnnamedOutage = ({ code, origin }: VyxApiError) =>
  code === VyxApiErrorCode.SERVICE_UNAVAILABLE_HTTP503 &&
  !(isHttpError(origin) && parseBodyCode(origin.response?.data));

/**
 * Whether the bank may have done what it was asked for, although the request failed: it hasn't
 * answered, or something on the way has in its place.
 */
export const isUnanswered = (error: unknown) =>
  error instanceof VyxApiError &&
  (codesOfSilence.includes(error.code) || isUnnamedOutage(error)) &&
  (error.statusCode === 0 || error.statusCode >= 500);
