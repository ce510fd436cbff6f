import { useEditFutureMoneyTransfer } from '~/api/queries/futurePayments/useEditFutureMoneyTransfer';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { FieldSenderAndRecipientListRow } from '~/ui/scenes/payment-agreements/shared/FieldSenderAndRecipientListRow';
import { getEditedText } from '~/ui/scenes/payments/internal/getEditedText';
import { EditFuturePaymentFrame } from './EditFuturePaymentFrame';
import { AmountField, BankDayField, SingleTextField } from './FuturePaymentFields';
import { FuturePaymentForm } from './FuturePaymentForm';
import type { MoneyTransferFormValues } from './futurePaymentFormValues';
import { useFutureMoneyTransferFormInitialValues } from './futurePaymentInitialValues';
import { useFuturePaymentChange } from './useFuturePaymentChange';

const useEditMoneyTransfer = (
  futurePaymentCombinedKey: string,
  transfer: MoneyTransferFormValues | undefined,
) => {
  const { mutateAsync: editFutureMoneyTransfer } = useEditFutureMoneyTransfer();
  return useFuturePaymentChange<MoneyTransferFormValues>(
    ({ amount, sender, recipient, transferDate, ...values }) => {
      const { accountNumber, accountClearingNumber = '' } = assertExists(recipient);
      return editFutureMoneyTransfer({
        amount,
        transactionNoteSender: getEditedText(
          values.transactionNoteSender,
          transfer?.transactionNoteSender,
        ),
        transactionNoteReceiver: getEditedText(
          values.transactionNoteReceiver,
          transfer?.transactionNoteReceiver,
        ),
        futurePaymentCombinedKey,
        accountCombinedKey: assertExists(sender).accountCombinedKey,
        creditAccount: { accountNumber, clearingNumber: accountClearingNumber },
        transferDate: toDateTimeString(transferDate),
      });
    },
  );
};

/** Changes a transfer to come. */
const EditFutureMoneyTransfer = ({ route }: SceneProps<FuturePaymentKeyPayload>) => {
  const { futurePaymentCombinedKey } = route.params.payload;
  const transfer = useFutureMoneyTransferFormInitialValues(futurePaymentCombinedKey);
  return (
    <EditFuturePaymentFrame
      sceneType={SceneType.EDIT_FUTURE_MONEY_TRANSFER}
      payment={transfer}
      change={useEditMoneyTransfer(futurePaymentCombinedKey, transfer.data)}
      renderForm={({ mandatoryFormFields, currencyCode, nonBankingDays, ...formProps }) => (
        <FuturePaymentForm {...formProps}>
          <AmountField mandatoryFormFields={mandatoryFormFields} currencyCode={currencyCode} />
          <FieldSenderAndRecipientListRow
            senderId="sender"
            recipientId="recipient"
            mandatoryFormFields={{
              sender: getMandatoryField(mandatoryFormFields, 'creditor'),
              recipient: getMandatoryField(mandatoryFormFields, 'debitor'),
            }}
          />
          <BankDayField
            id="transferDate"
            mandatoryFormFields={mandatoryFormFields}
            nonBankingDays={nonBankingDays}
          />
          <SingleTextField
            id="transactionNoteSender"
            mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, 'transactionNoteSender')}
          />
          <SingleTextField
            id="transactionNoteReceiver"
            mandatoryFieldConfig={getMandatoryField(mandatoryFormFields, 'transactionNoteReceiver')}
          />
        </FuturePaymentForm>
      )}
    />
  );
};

export const EditFutureMoneyTransferScene = sceneConnect(EditFutureMoneyTransfer, {
  sceneType: SceneType.EDIT_FUTURE_MONEY_TRANSFER,
});
