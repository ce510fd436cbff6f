import { isUnanswered } from '~/api/errors/isUnanswered';
import type { VyxApiError } from '~/api/errors/VyxApiError';
import { BaseError } from '~/base/errors/errors';

/** An order was signed, but what has become of it couldn't be read. */
export class UnconfirmedOrderError extends BaseError {
  override readonly name = 'UnconfirmedOrderError';

  constructor(readonly origin: VyxApiError) {
    super('An order was signed without a receipt', origin.code);
  }
}

/** Whether the order may stand although its sending or signing failed. */
export const isUnconfirmed = (error: unknown) =>
  error instanceof UnconfirmedOrderError || isUnanswered(error);
