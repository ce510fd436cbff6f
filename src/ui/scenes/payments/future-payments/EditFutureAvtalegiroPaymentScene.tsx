import { useEditFutureAvtaleGiro } from '~/api/queries/futurePayments/useEditFutureAvtaleGiro';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG, SUPPRESS_404_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { getEditedText } from '~/ui/scenes/payments/internal/getEditedText';
import { EditFuturePaymentFrame } from './EditFuturePaymentFrame';
import { AmountAndAccountFields, BankDayField, SingleTextField } from './FuturePaymentFields';
import { FuturePaymentForm } from './FuturePaymentForm';
import type { AvtaleGiroFormValues } from './futurePaymentFormValues';
import { useFutureAvtalegiroFormInitialValues } from './futurePaymentInitialValues';
import { useFuturePaymentChange } from './useFuturePaymentChange';

const detailsErrorConfig = SUPPRESS_404_ERROR_CONFIG(NAVIGATE_BACK_ERROR_CONFIG);

const useEditAvtalegiro = (
  futurePaymentCombinedKey: string,
  payment: AvtaleGiroFormValues | undefined,
) => {
  const { mutateAsync: editFutureAvtaleGiro } = useEditFutureAvtaleGiro();
  return useFuturePaymentChange<AvtaleGiroFormValues>(
    ({ fromAccount, amount, transferDate, transactionNoteSender }) =>
      editFutureAvtaleGiro({
        futurePaymentCombinedKey,
        accountCombinedKey: assertExists(fromAccount).accountCombinedKey,
        amount,
        paymentDate: toDateTimeString(transferDate),
        transactionNoteSender: getEditedText(transactionNoteSender, payment?.transactionNoteSender),
      }),
  );
};

/** Changes a direct debit before it is taken from the account. */
const EditFutureAvtalegiroPayment = ({ route }: SceneProps<FuturePaymentKeyPayload>) => {
  const { futurePaymentCombinedKey } = route.params.payload;
  const payment = useFutureAvtalegiroFormInitialValues(futurePaymentCombinedKey);
  return (
    <EditFuturePaymentFrame
      sceneType={SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT}
      payment={payment}
      paymentErrorConfig={detailsErrorConfig}
      bankDaysErrorConfig={NAVIGATE_BACK_ERROR_CONFIG}
      change={useEditAvtalegiro(futurePaymentCombinedKey, payment.data)}
      renderForm={({ mandatoryFormFields, currencyCode, nonBankingDays, ...formProps }) => (
        <FuturePaymentForm {...formProps}>
          <AmountAndAccountFields
            mandatoryFormFields={mandatoryFormFields}
            currencyCode={currencyCode}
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
        </FuturePaymentForm>
      )}
    />
  );
};

export const EditFutureAvtalegiroPaymentScene = sceneConnect(EditFutureAvtalegiroPayment, {
  sceneType: SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
});
