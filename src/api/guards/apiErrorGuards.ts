import { VYXHeaderName } from '~/api/client/VYXHeaderName';
import { isHttpError } from '~/api/errors/httpErrors';
import { VyxApiError } from '~/api/errors/VyxApiError';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { isObject } from '~/base/helpers/values';
import { hasKey, hasValue, isReadonlyArray } from './plainValueGuards';

type ErrorWithAnswer<Answer> = VyxApiError & {
  readonly origin: { readonly response: { readonly data: Answer } };
};

/** Of a result whose `foreignTransfer` the bank writes as null, the client leaves the errors. */
const hasFieldErrors = (body: object) =>
  hasKey(body, 'errors') &&
  isReadonlyArray(body.errors) &&
  body.errors.some((error) => hasValue(error, 'field'));

/** Tells a refused foreign transfer, which has a validation result, from any other failure. */
export const containsValidateForeignTransferResponse = (
  error: unknown,
): error is ErrorWithAnswer<ValidateForeignTransferResponse> => {
  if (!(error instanceof VyxApiError) || !isHttpError(error.origin)) {
    return false;
  }
  const body = error.origin.response?.data;
  return isObject(body) && (Object.hasOwn(body, 'foreignTransfer') || hasFieldErrors(body));
};

/** Marks a response as the back end's own. */
export const isVyxApiHeader = (headers: unknown): boolean =>
  hasValue(headers, VYXHeaderName.VYX_LOG_ID);
