import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';

/** By which of both the receiver knows the payment. */
export const InfoInputOptionsSE = {
  OCR: 'Ocr',
  ADVIS_TEXT: 'AdvisText',
  UNDETERMINED: 'Undetermined',
} as const;
export type InfoInputOptionsSE = (typeof InfoInputOptionsSE)[keyof typeof InfoInputOptionsSE];

export const getInfoInputOption = ({
  oCR,
  advisText,
}: Pick<PaymentSEGiroFormValues, 'oCR' | 'advisText'>): InfoInputOptionsSE => {
  if (oCR) {
    return InfoInputOptionsSE.OCR;
  }
  return advisText ? InfoInputOptionsSE.ADVIS_TEXT : InfoInputOptionsSE.UNDETERMINED;
};
