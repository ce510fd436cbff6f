import { useSelector } from 'react-redux';
import { useEditFutureAvtaleGiro } from '~/api/queries/futurePayments/useEditFutureAvtaleGiro';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG, SUPPRESS_404_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useFetchAndMapBankDays } from '~/ui/scenes/payments/shared/useFetchAndMapBankDays';
import { AmountAndAccountFields, BankDayField, SingleTextField } from './FuturePaymentFields';
import { FuturePaymentForm } from './FuturePaymentForm';
import type { AvtaleGiroFormValues } from './futurePaymentFormValues';
import { useFutureAvtalegiroFormInitialValues } from './futurePaymentInitialValues';
import { useFuturePaymentChange } from './useFuturePaymentChange';

const detailsErrorConfig = SUPPRESS_404_ERROR_CONFIG(NAVIGATE_BACK_ERROR_CONFIG);

const useEditAvtalegiro = (futurePaymentCombinedKey: string) => {
  const { mutateAsync: editFutureAvtaleGiro } = useEditFutureAvtaleGiro();
  return useFuturePaymentChange<AvtaleGiroFormValues>(
    ({ fromAccount, amount, transferDate, transactionNoteSender }) =>
      editFutureAvtaleGiro({
        futurePaymentCombinedKey,
        accountCombinedKey: assertExists(fromAccount).accountCombinedKey,
        amount,
        paymentDate: toDateTimeString(transferDate),
        transactionNoteSender,
      }),
  );
};

/** Changes a direct debit before it is taken from the account. */
const EditFutureAvtalegiroPayment = ({ route }: SceneProps<FuturePaymentKeyPayload>) => {
  const { futurePaymentCombinedKey } = route.params.payload;
  const payment = useFutureAvtalegiroFormInitialValues(futurePaymentCombinedKey);
  const bankDays = useFetchAndMapBankDays();
  useErrorHandler(payment.error, detailsErrorConfig);
  useErrorHandler(bankDays.data ? undefined : bankDays.error, NAVIGATE_BACK_ERROR_CONFIG);
  const { change, isLoading, isConfirmed, receipt } = useEditAvtalegiro(futurePaymentCombinedKey);
  const mandatoryFormFields = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT),
  );
  const { data: initialValues, currencyCode } = payment;
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={payment.isLoading || bankDays.isLoading || isLoading} keepChildStaged>
        {initialValues && currencyCode && bankDays.data && (
          <FuturePaymentForm
            initialValues={initialValues}
            onSubmitHandler={change}
            disableForm={isConfirmed}
            receipt={receipt}
          >
            <AmountAndAccountFields
              mandatoryFormFields={mandatoryFormFields}
              currencyCode={currencyCode}
            />
            <BankDayField
              id="transferDate"
              mandatoryFormFields={mandatoryFormFields}
              nonBankingDays={bankDays.data.nonBankingDays}
            />
            <SingleTextField
              id="transactionNoteSender"
              mandatoryFieldConfig={assertExists(mandatoryFormFields.transactionNoteSender)}
            />
          </FuturePaymentForm>
        )}
      </LoadView>
    </SceneBackground>
  );
};

export const EditFutureAvtalegiroPaymentScene = sceneConnect(EditFutureAvtalegiroPayment, {
  sceneType: SceneType.EDIT_FUTURE_AVTALEGIRO_PAYMENT,
});
