import { useState } from 'react';
import { useEditFutureMoneyTransfer } from '~/api/queries/futurePayments/useEditFutureMoneyTransfer';
import { useCreateAvtalegiroPaymentAgreement } from '~/api/queries/paymentAgreements/useCreateAvtalegiroPaymentAgreement';
import { useCreateGiroPayment } from '~/api/queries/payments/useCreateGiroPayment';
import { usePaymentSubmission } from '~/ui/scenes/payments/frame/usePaymentSubmission';
import { getEditedText } from '~/ui/scenes/payments/internal/getEditedText';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { shouldUpdateReceiver } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { getOperations } from '~/ui/scenes/signing/shared/normalizeSignable';
import { getAgreement, getCommonFields, getDate, getReceiverAccount } from './norwegianRequests';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';
import { useDescribeNorwegianReceipt } from './useDescribeNorwegianReceipt';

type Options = Pick<PaymentStackProps, 'openPanelCover' | 'showReceipt' | 'navigateToPanel'> & {
  payload?: PaymentPayload;
};

/** Pays to any Norwegian account. The receiver may be allowed to collect its bills from then on. */
export const usePaymentNOExternal = ({ payload, ...stack }: Options) => {
  const { mutateAsync: createGiroPayment } = useCreateGiroPayment();
  const { mutateAsync: createAgreement } = useCreateAvtalegiroPaymentAgreement();
  const { mutateAsync: editFutureMoneyTransfer } = useEditFutureMoneyTransfer();
  const [createGiroAgreementFromFlow, onChangeCreateGiroAgreement] = useState(false);
  const [domesticTransferType, setDomesticTransferType] = useState<PaymentDomesticTransferType>(
    (payload?.type === PaymentTransferType.EXTERNAL_NO && payload.domesticTransferType) ||
      PaymentDomesticTransferType.UNDETERMINED,
  );

  const submission = usePaymentSubmission<PaymentNOExternalFormValues>({
    ...stack,
    payload,
    prefersSignedReceipt: (isEdit) => isEdit || createGiroAgreementFromFlow,
    createPayment: async (values, mode) => {
      const { giroNumberNO: giroNumber = '', kid, advisText, name, receiverId } = values;
      // Asked for before the payment: the bank may refuse it, and until it is signed it moves no money.
      const agreement =
        createGiroAgreementFromFlow &&
        (await createAgreement({
          ...getAgreement(values),
          ownText: values.transactionNoteSender || undefined,
        }));
      const payment = await createGiroPayment({
        ...mode,
        ...getCommonFields(values),
        paymentDate: getDate(values),
        giroData: { advisText, giroNumber, kid },
        receiverId,
        receiverName: name,
        updateReceiver: shouldUpdateReceiver(name),
        paymentSpeedOptions: values.moneyTransferPaymentSpeed,
      });
      return agreement ? [...getOperations(payment), ...getOperations(agreement)] : payment;
    },
    editPayment: (values, futurePaymentCombinedKey) =>
      editFutureMoneyTransfer({
        ...getCommonFields(values),
        futurePaymentCombinedKey,
        transferDate: getDate(values),
        creditAccount: getReceiverAccount(values),
        transactionNoteSender: getEditedText(
          values.transactionNoteSender,
          payload?.values?.transactionNoteSender,
        ),
        transactionNoteReceiver: getEditedText(values.advisText, payload?.values?.advisText),
      }),
    describeReceipt: useDescribeNorwegianReceipt(),
  });

  return {
    ...submission,
    domesticTransferType,
    setDomesticTransferType,
    createGiroAgreementFromFlow,
    onChangeCreateGiroAgreement,
  };
};
