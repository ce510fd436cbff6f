/*
 * Supplies the titles and messages that the demo content shows for known error codes. Each entry
 * names the enum its code comes from and the code itself, so the pair of type and code identifies
 * the error. The entries cover app errors around biometrics, global errors such as being offline,
 * and errors from the bank's API.
 */
import { AppErrorCode } from '~/api/auth/AppErrorCode';
import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { ErrorCodeType, type ErrorLabel } from '~/content/dataContext/ErrorLabel';

/**
 * Keep type and code in step: the type must name the enum that the code is taken from. Different
 * codes may share a text, as the two for an incorrect OCR reference and the two for an unknown
 * giro number do, but each still needs its own entry. The two KID codes have different wording. An
 * unknown giro number is one missing from the company register, while an invalid one breaks the
 * rule for its first digit, which must be 0 to 6. The texts mix Danish, English and Norwegian
 * within this one list, so the language of an entry says nothing about the country being shown.
 */
export const errorLabelsMock: ErrorLabel[] = [
  {
    type: ErrorCodeType.AppErrorCode,
    code: AppErrorCode.BiometricFallbackLogin,
    title: 'Der opstod en fejl',
    message: 'Noget gik galt, vi vil forsøge at logge dig på igen via biometri',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.DUPLICATE_TRANSFER_KSOP651E,
    title: 'Duplicate transfer detected',
    message: 'The transfer looks like a duplicate of a previous payment.',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.DUPLICATE_GIRO_PAYMENT_KSOP665E,
    title: 'Duplicate giro payment detected',
    message: 'The giro payment looks like a duplicate of a previous payment.',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.NO_COVERAGE_FOR_AMOUNT_KSPT524E,
    title: 'Der er ikke dækning',
    message: 'Du har ikke så meget til rådighed. Vælg et mindre beløb eller en anden konto.',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.INCORRECT_OCR_REFERENCE_KSPS105E,
    title: 'Incorrect OCR reference',
    message: 'Payment identification is incorrect.',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.UNKNOWN_GIRO_NUMBER_KSCL905I,
    title: 'Incorrect giro number',
    message: "The giro number doesn't exist in the company register.",
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.INVALID_GIRO_NUMBER_KSOP671E,
    title: 'Incorrect giro number',
    message: 'The giro number should start either 0, 1, 2, 3, 4, 5 or 6',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.INCORRECT_OCR_REFERENCE_KSPS131E,
    title: 'Incorrect OCR reference',
    message: 'Payment identification is incorrect.',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.UNKNOWN_GIRO_NUMBER_KSCL911I,
    title: 'Incorrect giro number',
    message: "The giro number doesn't exist in the company register.",
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.KID_MODULUS_VALIDATION_FAILED_KSPS470E,
    title: 'KID er ikke modulusriktig',
    message: 'Prøv igjen eller utfør betalingen uten KID.',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.KID_MODULUS_VALIDATION_FAILED_KSPS480E,
    title: 'Kundeidentifikasjonen er ikke modulusriktig',
    message: 'Indtast venligst korrekt KID.',
  },
  {
    type: ErrorCodeType.GlobalErrorCode,
    code: GlobalErrorCode.UNKNOWN,
    title: 'Uventet fejl',
    message: 'En uventet fejl opstod. Genindlæs venligst siden igen. Vi beklager ulejligheden.',
  },
  {
    type: ErrorCodeType.GlobalErrorCode,
    code: GlobalErrorCode.OFFLINE,
    title: 'Offline',
    message: 'Det tyder på du er offline, prøv venligst igen senere',
  },
  {
    type: ErrorCodeType.GlobalErrorCode,
    code: GlobalErrorCode.TIMEOUT,
    title: 'Timeout',
    message: 'Serveren svarer ikke. Prøv igen.',
  },
  {
    type: ErrorCodeType.VyxApiErrorCode,
    code: VyxApiErrorCode.BS_NOT_ENABLED_FOR_CUSTOMER,
    title: 'Mangler Betalingsservice',
    message: 'Brugeren er ikke tilmeldt Betalingsservice.',
  },
  {
    type: ErrorCodeType.AppErrorCode,
    code: AppErrorCode.InvalidatedBiometrics,
    title: 'Biometri fejlede',
    message: 'Biometri er udløbet. Log venligst ind igen og opsæt biometri på ny.',
  },
];
