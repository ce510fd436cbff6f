import { useForm } from 'react-final-form';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { AnsweredForeignValidation } from './ForeignValidation';
import { ForeignFormDescriptionKeys } from './foreignFormSections';
import { useForeignTransferSubmitHandlerPv2 } from './useForeignTransferSubmitHandlerPv2';

/** Asks the bank for the total again, after a choice on which it depends. */
export const useNewFeeEstimate = (validation: AnsweredForeignValidation) => {
  const form = useForm<ForeignTransferFormValues>('useNewFeeEstimate');
  const { foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    ...validation,
    errorScene: ForeignFormDescriptionKeys.AMOUNT,
  });
  const { validateForeignTransferResponse: response } = validation;

  return () => {
    if (response.feeEstimate) {
      // If the bank can't be reached, no total is better than a wrong one.
      validation.updateValidateForeignTransferResponse({ ...response, feeEstimate: undefined });
      void foreignSubmitHandler({ values: form.getState().values, form });
    }
  };
};
