import { BaseError } from '~/base/errors/errors';
import { GlobalErrorCode } from './GlobalErrorCode';

export class UnknownError extends BaseError {
  override readonly name = 'UnknownError';

  constructor(
    message: string,
    readonly origin: unknown,
  ) {
    super(message, GlobalErrorCode.UNKNOWN);
  }
}
