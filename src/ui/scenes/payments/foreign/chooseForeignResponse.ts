import type { AnsweredForeignValidation } from './ForeignValidation';
import type { ForeignValidationResult } from './useValidateForeignTransferPv2';

/**
 * The answer by which the form goes on. Once nothing is missing any more, the earlier one still tells
 * which fields can't be left empty; but a date that was moved only stands in the new one.
 */
export const chooseForeignResponse = (
  { valid, result }: ForeignValidationResult,
  isDateMoved: boolean,
  earlier: Pick<
    AnsweredForeignValidation,
    'validateForeignTransferResponse' | 'automaticallyChangedDate'
  >,
) =>
  valid && isDateMoved === earlier.automaticallyChangedDate
    ? earlier.validateForeignTransferResponse
    : result;
