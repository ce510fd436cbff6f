import { useLookupErrorLabel } from '~/core/errors/useLookupErrorLabel';
import { RejectedSigningOperationError, SigningError } from './signingErrors';

export type RefusalReason = { readonly title?: string; readonly message?: string };

/** Says why something that was to be signed isn't done, as far as the bank or the signing service tells. */
export const useRefusalReason = () => {
  const lookupErrorLabel = useLookupErrorLabel();
  return (error: unknown): RefusalReason => {
    if (error instanceof RejectedSigningOperationError) {
      const label = error.errorCode ? lookupErrorLabel(error.errorCode) : undefined;
      return { title: label?.title, message: label?.message ?? error.errorMessage };
    }
    return error instanceof SigningError ? { message: error.errorMessage } : {};
  };
};
