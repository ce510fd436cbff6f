import { BaseError } from '~/base/errors/errors';

/** The customer who asked has logged out: nobody may learn of the answer, or of its failure. */
export class SessionEndedError extends BaseError {
  override readonly name = 'SessionEndedError';
}

let endedSessions = 0;

export const endCustomerSession = () => {
  endedSessions += 1;
};

/** The result throws as soon as the customer who is logged in now has logged out. */
export const followCustomerSession = () => {
  const session = endedSessions;
  return () => {
    if (session !== endedSessions) {
      throw new SessionEndedError('The customer has logged out');
    }
  };
};

/**
 * Gives what the call answers, unless a logout comes first. A call of several steps asks between them
 * whether it may go on.
 */
export const withinCustomerSession = async <Answer>(
  call: (assertOpen: () => void) => Promise<Answer>,
): Promise<Answer> => {
  const assertOpen = followCustomerSession();
  const [outcome] = await Promise.allSettled([call(assertOpen)]);
  assertOpen();
  if (outcome.status === 'rejected') {
    throw outcome.reason;
  }
  return outcome.value;
};
