import { useState } from 'react';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { useEditFuturePaymentConfirmationDialog } from '~/ui/scenes/payments/shared/useEditFuturePaymentConfirmationDialog';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import {
  type SigningOutcome,
  useSignableWithReceipt,
} from '~/ui/scenes/signing/shared/useSignable';

/** Has the customer confirm and sign a change. What ends without a receipt closes the screen. */
export const useFuturePaymentChange = <FormValues>(
  send: (values: FormValues) => Promise<Signable>,
) => {
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [receipt, setReceipt] = useState<SigningBundleReceipt>();
  const confirm = useEditFuturePaymentConfirmationDialog();
  const { isSaving, save } = useSaving<FormValues, SigningOutcome>({
    send,
    sign: useSignableWithReceipt(),
    onSaved: ({ receipt: outcome, close }) => {
      if (outcome && isBundleReceiptResponse(outcome)) {
        setReceipt(outcome);
      } else {
        close();
      }
    },
    onFailed: useRejectedSigningOperationErrorHandler(),
  });

  const change = (values: FormValues) =>
    confirm({
      onAgreeCallback: () => {
        setIsConfirmed(true);
        void save(values);
      },
    });
  return { change, receipt, isLoading: isSaving, isConfirmed };
};
