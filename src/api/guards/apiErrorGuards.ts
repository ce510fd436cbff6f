import { VYXHeaderName } from '~/api/client/VYXHeaderName';
import { isHttpError } from '~/api/errors/httpErrors';
import { VyxApiError } from '~/api/errors/VyxApiError';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { hasValue } from './plainValueGuards';

type ErrorWithAnswer<Answer> = VyxApiError & {
  readonly origin: { readonly response: { readonly data: Answer } };
};

/** Tells a refused foreign transfer, which has a validation result, from any other failure. */
export const containsValidateForeignTransferResponse = (
  error: unknown,
): error is ErrorWithAnswer<ValidateForeignTransferResponse> => {
  if (!(error instanceof VyxApiError) || !isHttpError(error.origin)) {
    return false;
  }
  const body = error.origin.response?.data;
  return typeof body === 'object' && body !== null && Object.hasOwn(body, 'foreignTransfer');
};

/** Marks a response as the back end's own. */
export const isVyxApiHeader = (headers: unknown): boolean =>
  hasValue(headers, VYXHeaderName.VYX_LOG_ID);
