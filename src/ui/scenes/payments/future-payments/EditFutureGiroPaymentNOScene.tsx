import { useEditFutureGiroPayment } from '~/api/queries/futurePayments/useEditFutureGiroPayment';
import type { FuturePaymentKeyPayload } from '~/api/types/futurePayments';
import { assertExists } from '~/base/assertExists';
import { toDateTimeString } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { SUPPRESS_404_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { getEditedText } from '~/ui/scenes/payments/internal/getEditedText';
import { EditFutureEfakturaNOPaymentForm } from './EditFutureEfakturaNOPaymentForm';
import { EditFutureGiroPaymentNOForm } from './EditFutureGiroPaymentNOForm';
import { EditFuturePaymentFrame } from './EditFuturePaymentFrame';
import type { GiroPaymentFormValues } from './futurePaymentFormValues';
import { useFutureGiroPaymentInitialValues } from './futurePaymentInitialValues';
import { useFuturePaymentChange } from './useFuturePaymentChange';

export type EditFutureGiroPaymentPayload = FuturePaymentKeyPayload & {
  readonly isEFakturaPayment: boolean;
};

const paymentErrorConfig = SUPPRESS_404_ERROR_CONFIG();

const useEditGiroPayment = (
  futurePaymentCombinedKey: string,
  payment: GiroPaymentFormValues | undefined,
) => {
  const { mutateAsync: editFutureGiroPayment } = useEditFutureGiroPayment();
  return useFuturePaymentChange<GiroPaymentFormValues>(
    ({ amount, fromAccount, paymentDate, giroNumber, ...values }) =>
      editFutureGiroPayment({
        amount,
        giroNumber,
        kid: getEditedText(values.kid, payment?.kid),
        advisText: values.transactionNoteReceiver,
        transactionNoteSender: getEditedText(
          values.transactionNoteSender,
          payment?.transactionNoteSender,
        ),
        futurePaymentCombinedKey,
        accountCombinedKey: assertExists(fromAccount).accountCombinedKey,
        paymentDate: toDateTimeString(paymentDate),
      }),
  );
};

/** Changes a Norwegian giro payment to come. */
const EditFutureGiroPaymentNO = ({ route }: SceneProps<EditFutureGiroPaymentPayload>) => {
  const { futurePaymentCombinedKey, isEFakturaPayment } = route.params.payload;
  const payment = useFutureGiroPaymentInitialValues(futurePaymentCombinedKey, isEFakturaPayment);
  const PaymentForm = isEFakturaPayment
    ? EditFutureEfakturaNOPaymentForm
    : EditFutureGiroPaymentNOForm;
  return (
    <EditFuturePaymentFrame
      sceneType={SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO}
      payment={payment}
      paymentErrorConfig={paymentErrorConfig}
      change={useEditGiroPayment(futurePaymentCombinedKey, payment.data)}
      renderForm={(formProps) => <PaymentForm {...formProps} />}
    />
  );
};

export const EditFutureGiroPaymentNOScene = sceneConnect(EditFutureGiroPaymentNO, {
  sceneType: SceneType.EDIT_FUTURE_GIRO_PAYMENT_NO,
});
