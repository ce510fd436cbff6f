import { BaseError } from '~/base/errors/errors';

/** Tokens could not be obtained or renewed: the customer has to log in again. */
export class TokenError extends BaseError {
  override readonly name = 'TokenError';

  constructor(
    message: string,
    readonly origin: unknown,
  ) {
    super(message);
  }
}
