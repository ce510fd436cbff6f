import { InvalidatedBiometricsError } from '~/api/auth/InvalidatedBiometricsError';
import { isUnanswered } from '~/api/errors/isUnanswered';
import type { Signable } from '~/api/types/signing';
import { isNavigateBackError } from '~/core/errors/errorConfigs';
import {
  RejectedSigningOperationError,
  SigningError,
  UnconfirmedSigningError,
} from './signingErrors';
import type { SigningOptions } from './useSignable';

/** The customer has left the signing, or it has said itself why it failed. */
const isExplained = (error: unknown) =>
  isNavigateBackError(error) ||
  error instanceof SigningError ||
  error instanceof RejectedSigningOperationError ||
  error instanceof InvalidatedBiometricsError;

/**
 * Has the customer sign what the bank has taken already. Whatever else goes wrong on the way doesn't
 * undo that, so it isn't to be sent again: it fails with an error of its own.
 */
export const signAndConfirm = async <Outcome>(
  sign: (signable: Signable, options?: SigningOptions) => Promise<Outcome>,
  signable: Signable,
  options?: SigningOptions,
) => {
  try {
    return await sign(signable, options);
  } catch (error) {
    throw isExplained(error) ? error : new UnconfirmedSigningError(undefined, error);
  }
};

/** Whether the bank may have done what was sent or signed, although that has failed. */
export const isUnconfirmed = (error: unknown) =>
  error instanceof UnconfirmedSigningError || isUnanswered(error);
