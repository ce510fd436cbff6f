import { isObjectWithProperty } from '~/base/helpers/values';
import { isHttpError } from './httpErrors';

/** Whether nothing but silence or a failing server lies behind an error: what was sent may be right. */
export const isOutage = (error: unknown): boolean =>
  isHttpError(error)
    ? (error.response?.status ?? 500) >= 500
    : isObjectWithProperty(error, 'origin') && isOutage(error.origin);
