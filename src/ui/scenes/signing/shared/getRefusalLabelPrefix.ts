import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode as Code } from '~/api/errors/VyxApiErrorCode';

const prefixes = {
  [Code.DUPLICATE_TRANSFER_KSOP651E]: 'duplicateTransfer',
  [Code.DUPLICATE_GIRO_PAYMENT_KSOP665E]: 'duplicateTransfer',
  [Code.DUPLICATE_ABROAD_PAYMENT_KSOB155E]: 'duplicateTransfer',
  [Code.AMOUNT_EXCEEDS_INDIVIDUAL_LIMIT_KSOB113E]: 'exceedsIndividualLimit',
  [Code.AMOUNT_EXCEEDS_BANK_LIMIT_NATIVE_CURRENCY_KSOB112E]: 'exceedsBankLimit',
  [Code.AMOUNT_EXCEEDS_BANK_LIMIT_OTHER_CURRENCY_KSOB114E]: 'exceedsBankLimit',
  [Code.KID_MODULUS_VALIDATION_FAILED_KSPS470E]: 'kidValidationFailedKSPS470E',
  [Code.KID_MODULUS_VALIDATION_FAILED_KSPS480E]: 'kidValidationFailedKSPS480E',
  [Code.GIRO_PAYMENT_SE_MISSING_OCR_OR_MESSAGE]: 'giroPaymentSEFailedMissingOcrOrMessageEB0',
  [Code.GIRO_PAYMENT_SE_MISSING_OCR]: 'giroPaymentSEFailedMissingOcrKSPR820E',
  [Code.GIRO_PAYMENT_SE_INCORRECT_OCR]: 'giroPaymentSEFailedIncorrectOcrKSPR822E',
} as const;

type Prefix = (typeof prefixes)[keyof typeof prefixes];

/**
 * Begins the names of the bank's own texts for a payment that it refuses, if it has some. It has the same
 * code for what it didn't expect as for a Swedish slip without a reference.
 */
export const getRefusalLabelPrefix = (
  error: unknown,
  lacksReference = false,
): Prefix | undefined =>
  error instanceof VyxApiError && (lacksReference || error.code !== Code.UNEXPECTED_ERROR)
    ? (prefixes as Partial<Record<string, Prefix>>)[error.code]
    : undefined;
