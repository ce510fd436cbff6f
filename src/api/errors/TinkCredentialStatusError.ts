import type { TinkCredentialStatus } from '~/api/types/tink';
import { BaseError } from '~/base/errors/errors';

/**
 * The connection to another bank ended in a failed state, which the customer sees on the screen. What
 * that bank says of it may name the customer, and stays out of reports.
 */
export class TinkCredentialStatusError extends BaseError {
  override readonly name = 'TinkCredentialStatusError';

  constructor(readonly status: TinkCredentialStatus) {
    super(`Failed with status: ${status}`);
  }
}
