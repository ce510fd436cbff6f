import { isUnanswered } from '~/api/errors/isUnanswered';
import {
  RejectedSigningOperationError,
  SigningError,
  UnconfirmedSigningError,
} from './signingErrors';

/**
 * How far an attempt has come: nothing is sent yet, the bank is asked, has taken it, checks a code, or
 * says what it did.
 */
export type AttemptStage = 'preparing' | 'sending' | 'signing' | 'checking-code' | 'confirming';

/**
 * What has become of an attempt that failed. The bank has refused it, and it can be sent again; or it
 * waits for a signature; or nobody knows, and it may be done.
 */
export type AttemptOutcome = 'refused' | 'waiting' | 'unknown';

export const getAttemptOutcome = (stage: AttemptStage, error: unknown): AttemptOutcome => {
  if (error instanceof RejectedSigningOperationError) {
    return 'refused';
  }
  if (error instanceof UnconfirmedSigningError) {
    return 'unknown';
  }
  switch (stage) {
    case 'preparing':
      return 'refused';
    case 'sending':
      return isUnanswered(error) ? 'unknown' : 'refused';
    case 'signing':
      return 'waiting';
    case 'checking-code':
      return isUnanswered(error) ? 'unknown' : 'waiting';
    case 'confirming':
      // The receipt says that a signature is missing. Without a receipt, it may be there.
      return error instanceof SigningError ? 'waiting' : 'unknown';
  }
};
