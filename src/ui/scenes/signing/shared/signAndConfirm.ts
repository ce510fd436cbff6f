import { isUnanswered } from '~/api/errors/isUnanswered';
import { VyxApiError } from '~/api/errors/VyxApiError';
import type { Signable } from '~/api/types/signing';
import { UnconfirmedSigningError } from './signingErrors';
import type { SigningOptions } from './useSignable';

/**
 * Has the customer sign. After that, silence of the bank doesn't mean that nothing has been done: it
 * fails with an error of its own.
 */
export const signAndConfirm = async <Outcome>(
  sign: (signable: Signable, options: SigningOptions) => Promise<Outcome>,
  signable: Signable,
  options?: SigningOptions,
) => {
  let isSigned = false;
  const onAfterSigning = () => {
    isSigned = true;
    options?.onAfterSigning?.();
  };
  try {
    return await sign(signable, { ...options, onAfterSigning });
  } catch (error) {
    throw isSigned && error instanceof VyxApiError
      ? new UnconfirmedSigningError(undefined, error)
      : error;
  }
};

/** Whether the bank may have done what was sent or signed, although that has failed. */
export const isUnconfirmed = (error: unknown) =>
  error instanceof UnconfirmedSigningError || isUnanswered(error);
