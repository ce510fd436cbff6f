import type { TinkCredential } from '~/api/types/tink';
import { BaseError } from '~/base/errors/errors';

/** The connection to another bank ended in a failed state, which the customer sees on the screen. */
export class TinkCredentialStatusError extends BaseError {
  override readonly name = 'TinkCredentialStatusError';

  constructor(
    message: string,
    readonly credential: TinkCredential,
  ) {
    super(message);
  }

  get status() {
    return this.credential.status;
  }
}
