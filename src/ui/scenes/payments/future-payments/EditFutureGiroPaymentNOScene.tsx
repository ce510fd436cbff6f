import { useSelector } from 'react-redux';
import { useEditFutureGiroPayment } from '~/api/queries/futurePayments/useEditFutureGiroPayment';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { SUPPRESS_404_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useFetchAndMapBankDays } from '~/ui/scenes/payments/shared/useFetchAndMapBankDays';
import { EditFutureEfakturaNOPaymentForm } from './EditFutureEfakturaNOPaymentForm';
import { EditFutureGiroPaymentNOForm } from './EditFutureGiroPaymentNOForm';
import type { GiroPaymentFormValues } from './futurePaymentFormValues';
import { useFutureGiroPaymentInitialValues } from './futurePaymentInitialValues';
import { useFuturePaymentChange } from './useFuturePaymentChange';

export type EditFutureGiroPaymentPayload = FuturePaymentKeyPayload & {
  readonly isEFakturaPayment: boolean;
};

const useEditGiroPayment = (futurePaymentCombinedKey: string) => {
  const { mutateAsync: editFutureGiroPayment } = useEditFutureGiroPayment();
  return useFuturePaymentChange<GiroPaymentFormValues>(
    ({ fromAccount, paymentDate, transactionNoteReceiver: advisText, ...values }) =>
      editFutureGiroPayment({
        ...values,
        futurePaymentCombinedKey,
        accountCombinedKey: assertExists(fromAccount).accountCombinedKey,
        paymentDate: toDateTimeString(paymentDate),
        advisText,
      }),
  );
};

/** Changes a Norwegian giro payment to come. */
const EditFutureGiroPaymentNO = ({ route }: SceneProps<EditFutureGiroPaymentPayload>) => {
  const { futurePaymentCombinedKey, isEFakturaPayment } = route.params.payload;
  const payment = useFutureGiroPaymentInitialValues(futurePaymentCombinedKey, isEFakturaPayment);
  const bankDays = useFetchAndMapBankDays();
  useErrorHandler(payment.error, SUPPRESS_404_ERROR_CONFIG());
  useErrorHandler(bankDays.data ? undefined : bankDays.error);
  const { change, isLoading, isConfirmed, receipt } = useEditGiroPayment(futurePaymentCombinedKey);
  const mandatoryFormFields = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO),
  );
  const { data: initialValues, currencyCode } = payment;
  const PaymentForm = isEFakturaPayment
    ? EditFutureEfakturaNOPaymentForm
    : EditFutureGiroPaymentNOForm;
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={payment.isLoading || bankDays.isLoading || isLoading} keepChildStaged>
        {initialValues && currencyCode && bankDays.data && (
          <PaymentForm
            initialValues={initialValues}
            onSubmitHandler={change}
            disableForm={isConfirmed}
            receipt={receipt}
            mandatoryFormFields={mandatoryFormFields}
            currencyCode={currencyCode}
            nonBankingDays={bankDays.data.nonBankingDays}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

export const EditFutureGiroPaymentNOScene = sceneConnect(EditFutureGiroPaymentNO, {
  sceneType: SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO,
});
