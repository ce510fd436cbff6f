import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { useAutoFilledNote } from '~/ui/scenes/payments/internal/useAutoFilledNote';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Props = {
  /** Leaves the note alone. */
  active: boolean;
  /** Whose account it is, as the bank says. */
  accountNumberInformationName?: string;
};

/** Writes into the customer's own note who is paid. */
export const AutoFillTransactionNoteSenderExternalNO = ({
  active,
  accountNumberInformationName,
}: Props) => {
  const { transactionNoteSenderAutoFill } = usePaymentLabels();
  const { safelyFormatAccountNumber } = useSafelyFormatting();
  const name = useFormField<string>('name').value;
  const giroNumber = useFormField<string>('giroNumberNO').value;
  useAutoFilledNote({
    id: 'transactionNoteSender',
    template: transactionNoteSenderAutoFill,
    message: name || accountNumberInformationName || safelyFormatAccountNumber(giroNumber),
    isOff: active,
  });
  return null;
};
