import type { SigningOperationError, SigningOperationReceiptItemType } from '~/api/types/enums';
import { BaseError } from '~/base/errors/errors';

/**
 * What the bank or the signing service writes may name the customer: it is for the customer alone, in
 * `errorMessage`, while the message of an error travels to telemetry.
 */
export class SigningError extends BaseError {
  override readonly name = 'SigningError';

  constructor(
    message = 'An error occured during signing',
    readonly origin?: unknown,
    readonly errorMessage?: string,
  ) {
    super(message);
  }
}

/** The bank doesn't tell what has become of something that it has got: it may be done. */
export class UnconfirmedSigningError extends SigningError {}

/** The customer has closed the page on which they sign, and may have signed before: the bank knows. */
export class ClosedPageError extends SigningError {}

/** Of bundles that are not told apart by kind, and of failures of a whole bundle. */
export const OUTBOX_BUNDLE = 'outbox-bundle';

export type RejectedOperation = {
  readonly signingOperationType: SigningOperationReceiptItemType | typeof OUTBOX_BUNDLE;
  readonly message?: string;
  readonly errorType?: SigningOperationError | '';
  readonly errorCode?: string;
};

/** The customer signed, but the bank did not carry out the operation. */
export class RejectedSigningOperationError extends BaseError {
  override readonly name = 'RejectedSigningOperationError';
  readonly operation: RejectedOperation['signingOperationType'];
  readonly errorCode?: string;
  readonly errorMessage?: string;

  constructor({ signingOperationType, message, errorType, errorCode }: RejectedOperation) {
    super(`${signingOperationType} signing operation failed with:  ${errorType ?? ''}`);
    this.operation = signingOperationType;
    this.errorCode = errorCode;
    this.errorMessage = message;
  }
}
