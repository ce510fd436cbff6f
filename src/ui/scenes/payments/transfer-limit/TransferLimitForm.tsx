import { hasPaymentLimit } from '~/api/queries/payments/hasPaymentLimit';
import { useTransactionLimit } from '~/api/queries/payments/useTransactionLimit';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import type { LimitForm } from './useTransferLimitSaving';

type Props = { isSaving: boolean; save: (form: LimitForm) => Promise<void> };

const useInitialValues = (): LimitForm => {
  const { data } = useTransactionLimit();
  const limit = hasPaymentLimit(data) ? String(data.paymentLimit) : undefined;
  return { paymentLimit: limit };
};

export const TransferLimitForm = ({ isSaving, save }: Props) => {
  const { labels } = useLabelProvider<'norwegianGiroSubmitButtonTitle'>(SceneType.SELECT_RECIPIENT);
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.TRANSFER_LIMIT,
  );
  const fieldConfig = getMandatoryField(fields, 'paymentLimit');
  // Whatever the bank's rules leave out: "10.000" is not 10, nor "1000,50" 100050.
  const refuseSigns = (limit?: string) => (/\D/.test(limit ?? '') ? fieldConfig.label : undefined);
  return (
    <Form<LimitForm> initialValues={useInitialValues()} keepDirtyOnReinitialize onSubmit={save}>
      {({ handleSubmit }) => (
        <KeyboardFormLayout
          submitButtonLabel={labels.norwegianGiroSubmitButtonTitle}
          onSubmitPress={handleSubmit}
          loading={isSaving}
        >
          <FieldTextInput
            id="paymentLimit"
            mandatoryFieldConfig={fieldConfig}
            keyboardType="number-pad"
            validate={refuseSigns}
            showCounter={false}
            autoFocus
          />
        </KeyboardFormLayout>
      )}
    </Form>
  );
};
