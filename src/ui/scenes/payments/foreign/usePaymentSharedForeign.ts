import { useUpdateFutureForeignPayment } from '~/api/queries/futurePayments/useUpdateFutureForeignPayment';
import { useCreateForeignTransfer } from '~/api/queries/payments/useCreateForeignTransfer';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { assertExists } from '~/base/assertExists';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useDescribeReceipt } from '~/ui/scenes/payments/frame/useDescribeReceipt';
import { usePaymentSubmission } from '~/ui/scenes/payments/frame/usePaymentSubmission';
import { getEditedText } from '~/ui/scenes/payments/internal/getEditedText';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import { getReceiverAccountInputFormValues } from './foreignReceiver';
import {
  createForeignTransferPayload,
  createFutureForeignPaymentPayload,
} from './foreignTransferRequests';

type Options = Pick<PaymentStackProps, 'openPanelCover' | 'showReceipt' | 'navigateToPanel'> & {
  payload?: PaymentPayload;
  validateForeignTransferResponse?: ValidateForeignTransferResponse;
};

/** Sends a transfer abroad, or the change of one that is to come. */
export const usePaymentSharedForeign = ({
  payload,
  validateForeignTransferResponse,
  ...options
}: Options) => {
  const { mutateAsync: createForeignTransfer } = useCreateForeignTransfer();
  const { mutateAsync: updateFuturePayment } = useUpdateFutureForeignPayment();
  const describeReceipt = useDescribeReceipt();
  const dispatchError = useDispatchError();

  return usePaymentSubmission<ForeignTransferFormValues>({
    ...options,
    payload,
    createPayment: (values, { action, acceptDuplicate, outboxCombinedKey, externalReferences }) => {
      const response = assertExists(validateForeignTransferResponse);
      const receiver = getReceiverAccountInputFormValues(response, values, false);
      return createForeignTransfer({
        action,
        acceptDuplicate,
        foreignTransfer: {
          // Without a known bank everything is sent as it was typed.
          ...createForeignTransferPayload(receiver ?? values),
          outboxCombinedKey,
          externalReferences,
        },
      });
    },
    editPayment: (values, futurePaymentCombinedKey) =>
      updateFuturePayment({
        ...createFutureForeignPaymentPayload(values, futurePaymentCombinedKey),
        messageToPayee: getEditedText(values.messageToPayee, payload?.values?.messageToPayee),
        paymentCodeMessage: getEditedText(
          values.paymentCodeMessage,
          payload?.values?.paymentCodeMessage,
        ),
        acceptDuplicate: true,
      }),
    // It may have been made or changed meanwhile: the list, which is read anew, tells.
    onEditRefused: (error) => dispatchError(error, NAVIGATE_BACK_ERROR_CONFIG),
    prefersSignedReceipt: () => false,
    describeReceipt: (values) =>
      describeReceipt({
        ...values,
        title: values.recipient_accountNumber ?? '',
        isNumberHidden: true,
      }),
  });
};
