import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import type { BoxTextFieldEntry } from '~/ui/components/form/fields/BoxTextInputFields';
import { usePaymentApproveMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentApproveMandatoryFormFields';

const noteFields = ['transactionNoteReceiver', 'transactionNoteSender'] as const;

/** The message to the receiver, if there is one, and the text on the customer's own account. */
export const useMessagesNoteFields = (hasTransactionNoteReceiver: boolean): BoxTextFieldEntry[] => {
  const mandatoryFields = usePaymentApproveMandatoryFormFields();
  return noteFields.slice(hasTransactionNoteReceiver ? 0 : 1).map((id) => ({
    id,
    mandatoryFieldConfig: getMandatoryField(mandatoryFields, id),
    showClearButton: true,
  }));
};
