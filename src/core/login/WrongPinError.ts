import { BaseError } from '~/base/errors/errors';

/** Wrong PINs in a row after which only the national login is left. */
export const MAX_FAILED_PIN_ATTEMPTS = 3;

export class WrongPinError extends BaseError {
  override readonly name = 'WrongPinError';

  constructor(readonly failedAttempts: number) {
    super('Invalid pin code');
  }
}
