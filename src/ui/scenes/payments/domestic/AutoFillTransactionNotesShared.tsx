import { Country } from '~/api/types/Country';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import { useAutoFilledNote } from '~/ui/scenes/payments/internal/useAutoFilledNote';
import { usePaymentApproveMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentApproveMandatoryFormFields';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

/** Writes the notes of a transfer from the names of own accounts; `active` leaves them alone. */
export const AutoFillTransactionNotesShared = ({ active }: { active: boolean }) => {
  const labels = usePaymentLabels();
  const { country } = useIntl();
  const accountNumber = useFormField<string>('accountNumber').value ?? '';
  const clearingNumber = useFormField<string>('clearingNumber').value ?? '';
  const accountTo = useTarnAccount({ accountNumber, clearingNumber }).account;
  const accountFrom = useTarnAccount(useFormField<string>('accountFrom').value ?? '').account;
  const receiverRules =
    usePaymentApproveMandatoryFormFields().transactionNoteReceiver?.validationRules ?? [];
  const hasReceiverLimit =
    getValidationRuleLimit(receiverRules, ValidationRuleType.MaxLength) !== undefined;

  useAutoFilledNote({
    id: 'transactionNoteSender',
    template: labels.transactionNoteSenderAutoFill,
    message: accountTo?.accountName,
    isOff: active,
  });
  useAutoFilledNote({
    id: 'transactionNoteReceiver',
    template: labels.transactionNoteReceiverAutoFill,
    // Where nobody says how much the receiver can be told, the customer writes it.
    message: hasReceiverLimit ? accountFrom?.accountName : undefined,
    isOff: active || country !== Country.NO,
  });
  return null;
};
