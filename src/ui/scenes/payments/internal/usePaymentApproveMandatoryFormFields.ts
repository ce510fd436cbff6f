import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

/** Labels and rules of the fields in which a payment is completed. */
export const usePaymentApproveMandatoryFormFields = () =>
  useSelectorWithParams(dataContextSelector.mandatoryFieldsByType, SceneType.PAYMENT_APPROVE);
