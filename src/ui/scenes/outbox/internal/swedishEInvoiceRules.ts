import type { EInvoiceSe } from '~/api/types/eInvoices';
import { type GetGiroCreditorSwedenDetailsResponse, OcrCodeValues } from '~/api/types/giro';

/** Whether a bill carries the reference or the message that its receiver asks for. */
export const isPayableTo = (
  { success, result }: GetGiroCreditorSwedenDetailsResponse,
  { giroData: { ocr, advisText } }: Pick<EInvoiceSe, 'giroData'>,
): boolean => {
  if (!success) {
    return false;
  }
  switch (result?.ocrCode) {
    case OcrCodeValues.OCR_MANDATORY:
      return !!ocr;
    case OcrCodeValues.EITHER_OCR_OR_MESSAGE_REQUIRED:
      return !!ocr || !!advisText;
    case OcrCodeValues.OCR_NOT_ALLOWED_MESSAGE_OPTIONAL:
      return !ocr;
    default:
      return false;
  }
};
