import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import type { BoxTextFieldEntry } from '~/ui/components/form/fields/BoxTextInputFields';
import { usePaymentApproveMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentApproveMandatoryFormFields';

/** The references that a Danish transfer to others can bear. */
export const useMoreOptionsField = (): BoxTextFieldEntry[] => {
  const mandatoryFields = usePaymentApproveMandatoryFormFields();
  const getField = (id: string) => ({
    id,
    mandatoryFieldConfig: getMandatoryField(mandatoryFields, id),
    showClearButton: true,
  });
  return [
    getField('creditorReference'),
    getField('endToEndReference'),
    { ...getField('longAdvisText'), multiline: true },
  ];
};
