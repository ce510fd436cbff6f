import { useSelector } from 'react-redux';
import { useEditFutureMoneyTransfer } from '~/api/queries/futurePayments/useEditFutureMoneyTransfer';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { FieldSenderAndRecipientListRow } from '~/ui/scenes/payment-agreements/shared/FieldSenderAndRecipientListRow';
import { useFetchAndMapBankDays } from '~/ui/scenes/payments/shared/useFetchAndMapBankDays';
import { AmountField, BankDayField, SingleTextField } from './FuturePaymentFields';
import { FuturePaymentForm } from './FuturePaymentForm';
import type { MoneyTransferFormValues } from './futurePaymentFormValues';
import { useFutureMoneyTransferFormInitialValues } from './futurePaymentInitialValues';
import { useFuturePaymentChange } from './useFuturePaymentChange';

const useEditMoneyTransfer = (futurePaymentCombinedKey: string) => {
  const { mutateAsync: editFutureMoneyTransfer } = useEditFutureMoneyTransfer();
  return useFuturePaymentChange<MoneyTransferFormValues>(
    ({ sender, recipient, transferDate, ...values }) => {
      const { accountNumber, accountClearingNumber = '' } = assertExists(recipient);
      return editFutureMoneyTransfer({
        ...values,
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
  const bankDays = useFetchAndMapBankDays();
  useErrorHandler(transfer.error);
  useErrorHandler(bankDays.data ? undefined : bankDays.error);
  const { change, isLoading, isConfirmed, receipt } =
    useEditMoneyTransfer(futurePaymentCombinedKey);
  const fields = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.EDIT_FUTURE_MONEY_TRANSFER),
  );
  const { data: initialValues, currencyCode } = transfer;
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={transfer.isLoading || bankDays.isLoading || isLoading} keepChildStaged>
        {initialValues && currencyCode && bankDays.data && (
          <FuturePaymentForm
            initialValues={initialValues}
            onSubmitHandler={change}
            disableForm={isConfirmed}
            receipt={receipt}
          >
            <AmountField mandatoryFormFields={fields} currencyCode={currencyCode} />
            <FieldSenderAndRecipientListRow
              senderId="sender"
              recipientId="recipient"
              mandatoryFormFields={{
                sender: assertExists(fields.creditor),
                recipient: assertExists(fields.debitor),
              }}
            />
            <BankDayField
              id="transferDate"
              mandatoryFormFields={fields}
              nonBankingDays={bankDays.data.nonBankingDays}
            />
            <SingleTextField
              id="transactionNoteSender"
              mandatoryFieldConfig={assertExists(fields.transactionNoteSender)}
            />
            <SingleTextField
              id="transactionNoteReceiver"
              mandatoryFieldConfig={assertExists(fields.transactionNoteReceiver)}
            />
          </FuturePaymentForm>
        )}
      </LoadView>
    </SceneBackground>
  );
};

export const EditFutureMoneyTransferScene = sceneConnect(EditFutureMoneyTransfer, {
  sceneType: SceneType.EDIT_FUTURE_MONEY_TRANSFER,
});
