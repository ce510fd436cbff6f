import { useState } from 'react';
import { useEditFutureGiroPayment } from '~/api/queries/futurePayments/useEditFutureGiroPayment';
import { useCreateGiroPayment } from '~/api/queries/payments/useCreateGiroPayment';
import type { GiroData } from '~/api/types/giro';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import { useDescribeReceipt } from '~/ui/scenes/payments/frame/useDescribeReceipt';
import { usePaymentSubmission } from '~/ui/scenes/payments/frame/usePaymentSubmission';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { shouldUpdateReceiver } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { getAskedFields } from './giroFields';
import type { PaymentDKGiroFormValues } from './PaymentDKGiroFormValues';

type Options = Pick<PaymentStackProps, 'openPanelCover' | 'showReceipt' | 'navigateToPanel'> & {
  payload?: PaymentPayload;
};

const getGiroData = ({ creditor = '', giroType, debitor }: PaymentDKGiroFormValues): GiroData => ({
  giroNumber: creditor,
  giroType,
  ocr: debitor,
});

const getCommonFields = ({ accountFrom = '', amount, transferDate }: PaymentDKGiroFormValues) => ({
  accountCombinedKey: accountFrom,
  amount,
  paymentDate: toDateTimeString(assertExists(transferDate)),
});

/** Pays a Danish payment slip. */
export const usePaymentDKGiro = ({ payload, ...stack }: Options) => {
  const { mutateAsync: createGiroPayment } = useCreateGiroPayment();
  const { mutateAsync: editFutureGiroPayment } = useEditFutureGiroPayment();
  const { formatGiroNumber } = useIntl();
  const describeReceipt = useDescribeReceipt();
  const [paymentDKGiroTransferType, setPaymentDKGiroTransferType] =
    useState<PaymentDKGiroTransferType>(
      payload?.paymentDKGiroTransferType ?? PaymentDKGiroTransferType.UNDETERMINED,
    );

  const submission = usePaymentSubmission<PaymentDKGiroFormValues>({
    ...stack,
    payload,
    createPayment: (values, mode) => {
      const { advisText, ...sender } = getAskedFields(values);
      return createGiroPayment({
        ...mode,
        ...getCommonFields(values),
        ...sender,
        giroData: { ...getGiroData(values), advisText },
        transactionNoteSender: values.giroDkNoteSender,
        receiverId: values.receiverId,
        receiverName: values.name,
        updateReceiver: shouldUpdateReceiver(values.name),
      });
    },
    editPayment: (values, futurePaymentCombinedKey) =>
      editFutureGiroPayment({ ...getCommonFields(values), futurePaymentCombinedKey }),
    describeReceipt: (values) =>
      describeReceipt({ ...values, title: formatGiroNumber(getGiroData(values)) }),
  });
  return { ...submission, paymentDKGiroTransferType, setPaymentDKGiroTransferType };
};
