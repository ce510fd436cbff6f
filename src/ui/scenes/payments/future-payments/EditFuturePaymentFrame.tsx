import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import type { SceneType } from '~/content/dataContext/SceneType';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useFetchAndMapBankDays } from '~/ui/scenes/payments/shared/useFetchAndMapBankDays';
import type { FuturePaymentFieldsProps } from './FuturePaymentFields';
import type { FuturePaymentFormProps } from './FuturePaymentForm';
import type { useFuturePaymentChange } from './useFuturePaymentChange';

export type EditFuturePaymentFormProps<FormValues> = FuturePaymentFormProps<FormValues> &
  FuturePaymentFieldsProps;

type ErrorConfig = Parameters<typeof useErrorHandler>[1];

type Props<FormValues> = {
  sceneType: SceneType;
  payment: { data?: FormValues; currencyCode?: string; isLoading: boolean; error: unknown };
  paymentErrorConfig?: ErrorConfig;
  bankDaysErrorConfig?: ErrorConfig;
  change: ReturnType<typeof useFuturePaymentChange<FormValues>>;
  renderForm: (props: EditFuturePaymentFormProps<FormValues>) => ReactNode;
};

/** Shows the form of a payment to come once all that it needs is known. */
export const EditFuturePaymentFrame = <FormValues extends object>({
  sceneType,
  payment,
  paymentErrorConfig,
  bankDaysErrorConfig,
  change: { change, isLoading, isConfirmed, receipt },
  renderForm,
}: Props<FormValues>) => {
  const bankDays = useFetchAndMapBankDays();
  useErrorHandler(payment.error, paymentErrorConfig);
  useErrorHandler(bankDays.data ? undefined : bankDays.error, bankDaysErrorConfig);
  const mandatoryFormFields = useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, sceneType),
  );
  const { data: initialValues, currencyCode } = payment;
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <LoadView loading={payment.isLoading || bankDays.isLoading || isLoading} keepChildStaged>
        {Boolean(payment.error) && !initialValues && (
          <FailedListPlaceholder error={payment.error} />
        )}
        {initialValues &&
          currencyCode &&
          bankDays.data &&
          renderForm({
            initialValues,
            onSubmitHandler: change,
            disableForm: isConfirmed,
            receipt,
            mandatoryFormFields,
            currencyCode,
            nonBankingDays: bankDays.data.nonBankingDays,
          })}
      </LoadView>
    </SceneBackground>
  );
};
