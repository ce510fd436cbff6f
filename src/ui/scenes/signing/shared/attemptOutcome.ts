import { isUnanswered } from '~/api/errors/isUnanswered';
import {
  RejectedSigningOperationError,
  SigningError,
  UnconfirmedSigningError,
} from './signingErrors';

/**
 * What is sent, which says what is left of it when it fails:
 * - an `order` may be carried out all the same if the bank stays silent;
 * - a `payment` is made out before it is signed, and waits in the outbox, also if the bank refuses it then;
 * - a `change` of one waits there only if somebody else has to sign it, too;
 * - an `approval` is given, whoever else has to sign;
 * - a `setting` only would be what it is already: a name, a limit, something that ends. So it can be sent
 *   again after every failure.
 */
export type Kind = 'order' | 'payment' | 'change' | 'approval' | 'setting';

/**
 * How far an attempt has come: nothing is sent yet, the bank is asked, has taken it, checks a code, or
 * says what it did.
 */
export type AttemptStage = 'preparing' | 'sending' | 'signing' | 'checking-code' | 'confirming';

/**
 * What has become of an attempt that failed. Nothing, whether the bank has refused it or the customer
 * hasn't signed; or it waits for a signature; or nobody knows, and it may be done.
 */
export type AttemptOutcome = 'undone' | 'waiting' | 'unknown';

/** Whether the bank may have carried it out all the same. */
export const mayBeDone = (stage: AttemptStage, error: unknown) => {
  if (error instanceof UnconfirmedSigningError) {
    return true;
  }
  return stage === 'confirming'
    ? !(error instanceof SigningError)
    : ['sending', 'checking-code'].includes(stage) && isUnanswered(error);
};

export const getAttemptOutcome = (
  kind: Kind,
  stage: AttemptStage,
  error: unknown,
): AttemptOutcome => {
  if (error instanceof RejectedSigningOperationError) {
    return kind === 'payment' ? 'waiting' : 'undone';
  }
  if (mayBeDone(stage, error)) {
    return kind === 'setting' ? 'undone' : 'unknown';
  }
  const isMadeOut = kind === 'payment' && ['signing', 'checking-code'].includes(stage);
  // The receipt says that a signature is missing.
  return isMadeOut || stage === 'confirming' ? 'waiting' : 'undone';
};
