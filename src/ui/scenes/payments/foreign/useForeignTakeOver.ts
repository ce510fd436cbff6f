import { useForm } from 'react-final-form';
import type { ForeignSubFormResult } from './ForeignSubFormPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { AnsweredForeignValidation } from './ForeignValidation';
import { handleCutOffTimePeriod } from './handleCutOffTimePeriod';

/** Takes into the payment's form what was typed, and checked, elsewhere. */
export const useForeignTakeOver = ({
  setAutomaticallyChangedDate,
  updateValidateForeignTransferResponse,
}: AnsweredForeignValidation) => {
  const form = useForm<ForeignTransferFormValues>('useForeignTakeOver');
  return (
    fields: readonly (keyof ForeignTransferFormValues)[],
    { formValues, validateForeignTransferResponse, automaticallyChangedDate }: ForeignSubFormResult,
  ) => {
    form.batch(() => {
      for (const field of fields) {
        form.change(field, formValues[field]);
      }
    });
    handleCutOffTimePeriod(
      form,
      setAutomaticallyChangedDate,
      validateForeignTransferResponse,
      automaticallyChangedDate,
    );
    updateValidateForeignTransferResponse(validateForeignTransferResponse);
  };
};
