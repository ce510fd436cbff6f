import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

/** Labels and rules of what the receiver knows a payment by: OCR, KID or a message. */
export const usePaymentVerificationMandatoryFormFields = () =>
  useSelectorWithParams(dataContextSelector.mandatoryFieldsByType, SceneType.PAYMENT_VERIFICATION);
