import { useState } from 'react';
import { useEditFutureMoneyTransfer } from '~/api/queries/futurePayments/useEditFutureMoneyTransfer';
import { useCreateAvtalegiroPaymentAgreement } from '~/api/queries/paymentAgreements/useCreateAvtalegiroPaymentAgreement';
import { useCreateGiroPayment } from '~/api/queries/payments/useCreateGiroPayment';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';
import { cleanAccountNumberAndClearningNumberFromAccountNumberNO } from '~/ui/scenes/payment-agreements/shared/cleanAccountNumberNO';
import { useDescribeReceipt } from '~/ui/scenes/payments/frame/useDescribeReceipt';
import { usePaymentSubmission } from '~/ui/scenes/payments/frame/usePaymentSubmission';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { PaymentStackProps } from '~/ui/scenes/payments/shared/PaymentStackProps';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { shouldUpdateReceiver } from '~/ui/scenes/payments/shared/paymentPanelRules';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import { usePaymentVerificationMandatoryFormFields } from '~/ui/scenes/payments/shared/usePaymentVerificationMandatoryFormFields';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';

type Options = Pick<PaymentStackProps, 'openPanelCover' | 'showReceipt' | 'navigateToPanel'> & {
  payload?: PaymentPayload;
};

const getReceiverAccount = ({ giroNumberNO = '' }: PaymentNOExternalFormValues) => {
  const { accountNumberCleaned, clearingNumberCleaned } =
    cleanAccountNumberAndClearningNumberFromAccountNumberNO(giroNumberNO);
  return { accountNumber: accountNumberCleaned, clearingNumber: clearingNumberCleaned };
};

const getCommonFields = ({
  accountFrom = '',
  amount,
  transactionNoteSender,
}: PaymentNOExternalFormValues) => ({
  accountCombinedKey: accountFrom,
  amount,
  transactionNoteSender,
});

const getDate = ({ transferDate }: PaymentNOExternalFormValues) =>
  toDateTimeString(assertExists(transferDate));

const useDescribeExternalReceipt = () => {
  const describeReceipt = useDescribeReceipt();
  const { formatAccountNumber } = useIntl();
  const { messageNoteText } = usePaymentLabels();
  const { advisText: advisTextField } = usePaymentVerificationMandatoryFormFields();

  return (values: PaymentNOExternalFormValues) => {
    const receipt = describeReceipt({
      ...values,
      title: formatAccountNumber(values.giroNumberNO ?? ''),
    });
    const texts = [
      { term: advisTextField?.label ?? '', text: values.advisText },
      { term: messageNoteText, text: values.transactionNoteSender },
    ];
    return {
      ...receipt,
      details: [
        ...receipt.details,
        ...texts.flatMap(({ term, text }) => (text ? [{ term, detail: [text] }] : [])),
      ],
    };
  };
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
    paymentTransferType: PaymentTransferType.EXTERNAL_NO,
    prefersSignedReceipt: (isEdit) => isEdit || createGiroAgreementFromFlow,
    createPayment: async (values, mode) => {
      const { giroNumberNO: giroNumber = '', kid, advisText, name, receiverId } = values;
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
      if (!createGiroAgreementFromFlow) {
        return payment;
      }
      const agreement = await createAgreement({
        creditor: getReceiverAccount(values),
        debitor: values.accountFrom ?? '',
        ownText: values.transactionNoteSender || undefined,
        kid: assertExists(kid),
        amountLimit: values.amountLimit,
        notifications: false,
      });
      return [...payment.bundleOperationsToApprove, agreement];
    },
    editPayment: (values, futurePaymentCombinedKey) =>
      editFutureMoneyTransfer({
        ...getCommonFields(values),
        futurePaymentCombinedKey,
        transferDate: getDate(values),
        creditAccount: getReceiverAccount(values),
        transactionNoteReceiver: values.advisText,
      }),
    describeReceipt: useDescribeExternalReceipt(),
  });

  return {
    ...submission,
    domesticTransferType,
    setDomesticTransferType,
    createGiroAgreementFromFlow,
    onChangeCreateGiroAgreement,
  };
};
