import { useState } from 'react';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { useEditFuturePaymentConfirmationDialog } from '~/ui/scenes/payments/internal/useEditFuturePaymentConfirmationDialog';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

/** Has the customer confirm and sign a change. What ends without a receipt closes the screen. */
export const useFuturePaymentChange = <FormValues>(
  send: (values: FormValues) => Promise<Signable>,
) => {
  const [receipt, setReceipt] = useState<SigningBundleReceipt>();
  const confirm = useEditFuturePaymentConfirmationDialog();
  const { isSaving, save } = useSaving<FormValues>({
    kind: 'change',
    send,
    showsRefusals: true,
    onSaved: ({ receipt: signed, close }) => {
      if (signed) {
        setReceipt(signed);
      } else {
        close();
      }
    },
  });

  const change = (values: FormValues) =>
    confirm({
      onAgreeCallback: () => save(values),
    });
  return { change, receipt, isLoading: isSaving, isConfirmed: isSaving || receipt !== undefined };
};
