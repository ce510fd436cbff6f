import { useState } from 'react';
import { useEditFutureGiroPayment } from '~/api/queries/futurePayments/useEditFutureGiroPayment';
import { useCreateGiroPayment } from '~/api/queries/payments/useCreateGiroPayment';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { formatSwedishGiroNumber } from '~/content/formatting/formatSwedishGiroNumber';
import { useDescribeReceipt } from '~/ui/scenes/payments/frame/useDescribeReceipt';
import { usePaymentSubmission } from '~/ui/scenes/payments/frame/usePaymentSubmission';
import { getEditedText } from '~/ui/scenes/payments/internal/getEditedText';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { shouldUpdateReceiver } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { PaymentSEGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { getInfoInputOption, InfoInputOptionsSE } from './infoInput';
import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';

type Options = Pick<PaymentStackProps, 'openPanelCover' | 'showReceipt' | 'navigateToPanel'> & {
  payload?: PaymentPayload;
  paymentTransferType?: PaymentTransferType;
};

const SNOOZE_TIME = 300;

const getCommonFields = ({
  accountFrom = '',
  amount,
  transferDate,
  transactionNoteSender,
}: PaymentSEGiroFormValues) => ({
  accountCombinedKey: accountFrom,
  amount,
  paymentDate: toDateTimeString(assertExists(transferDate)),
  transactionNoteSender,
});

/** Pays to a Bankgiro or Plusgiro number. */
export const usePaymentSEGiro = ({
  payload,
  paymentTransferType = PaymentTransferType.PAYMENT_SLIP,
  ...stack
}: Options) => {
  const { mutateAsync: createGiroPayment } = useCreateGiroPayment();
  const { mutateAsync: editFutureGiroPayment } = useEditFutureGiroPayment();
  const describeReceipt = useDescribeReceipt();
  const [paymentSEGiroTransferType, setPaymentSEGiroTransferType] =
    useState<PaymentSEGiroTransferType>(
      payload?.paymentSEGiroTransferType ?? PaymentSEGiroTransferType.UNDETERMINED,
    );
  /** An invoice says itself who is paid. */
  const isInvoice = paymentTransferType === PaymentTransferType.EFAKTURA_SE;
  const isEdit = payload?.payloadType === PaymentPayloadType.EDIT_FUTURE;

  const submission = usePaymentSubmission<PaymentSEGiroFormValues>({
    ...stack,
    payload,
    signingOptions: isEdit ? undefined : { snoozeTime: SNOOZE_TIME },
    lacksReference: (values) => getInfoInputOption(values) === InfoInputOptionsSE.UNDETERMINED,
    createPayment: (values, mode) => {
      const { giroNumber = '', giroType, advisText, oCR: ocr, name, receiverId } = values;
      return createGiroPayment({
        ...mode,
        ...getCommonFields(values),
        giroData: { giroNumber, giroType, advisText, ocr },
        ...(!isInvoice && {
          receiverId,
          receiverName: name,
          updateReceiver: shouldUpdateReceiver(name),
        }),
      });
    },
    editPayment: (values, futurePaymentCombinedKey) => {
      const { advisText, oCR: ocr } = values;
      const isMessageChanged = advisText !== payload?.values?.advisText;
      return editFutureGiroPayment({
        ...getCommonFields(values),
        transactionNoteSender: getEditedText(
          values.transactionNoteSender,
          payload?.values?.transactionNoteSender,
        ),
        futurePaymentCombinedKey,
        ...(advisText && (isMessageChanged || !isInvoice) && { advisText }),
        ...(ocr && !isInvoice && { ocr }),
      });
    },
    describeReceipt: (values) =>
      describeReceipt({
        ...values,
        title: formatSwedishGiroNumber(values.giroNumber ?? '', values.giroType),
        isNumberHidden: isInvoice,
      }),
  });
  return { ...submission, paymentSEGiroTransferType, setPaymentSEGiroTransferType };
};
