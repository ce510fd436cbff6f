import { Country } from '~/api/types/Country';
import { useIntl } from '~/content/formatting/useIntl';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { useAutoFilledNote } from '~/ui/scenes/payments/internal/useAutoFilledNote';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

/** Writes the notes of a transfer from the names of own accounts; `active` leaves them alone. */
export const AutoFillTransactionNotesShared = ({ active }: { active: boolean }) => {
  const labels = usePaymentLabels();
  const { country } = useIntl();
  const accountNumber = useFormField<string>('accountNumber').value ?? '';
  const clearingNumber = useFormField<string>('clearingNumber').value ?? '';
  const accountTo = useTarnAccount({ accountNumber, clearingNumber }).account;
  const accountFrom = useTarnAccount(useFormField<string>('accountFrom').value ?? '').account;

  useAutoFilledNote({
    id: 'transactionNoteSender',
    template: labels.transactionNoteSenderAutoFill,
    message: accountTo?.accountName,
    isOff: active,
  });
  useAutoFilledNote({
    id: 'transactionNoteReceiver',
    template: labels.transactionNoteReceiverAutoFill,
    message: accountFrom?.accountName,
    isOff: active || country !== Country.NO,
    needsMaxLength: true,
  });
  return null;
};
