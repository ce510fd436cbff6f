import { isObjectWithProperty } from '~/base/helpers/values';
import { isHttpError } from './httpErrors';

const isOverloadedOrFailing = (status: number) => status === 429 || status >= 500;

/**
 * Whether nothing but silence, or a server that fails or has too much to do, lies behind an error: what
 * was sent may be right.
 */
export const isOutage = (error: unknown): boolean =>
  isHttpError(error)
    ? isOverloadedOrFailing(error.response?.status ?? 500)
    : isObjectWithProperty(error, 'origin') && isOutage(error.origin);
