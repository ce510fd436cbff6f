import { useState } from 'react';
import { useForm, useFormState } from 'react-final-form';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import type { AmountLimitPayload } from '../shared/AmountLimitPayload';
import { usePaymentAgreementAvtaleGiroMandatoryFormFields } from '../shared/usePaymentAgreementAvtaleGiroMandatoryFormFields';
import { keepAmount } from './keepAmount';

type FormValues = Pick<AmountLimitPayload, 'amountLimit'>;

const subscription = { values: true, dirty: true, hasValidationErrors: true };

const AmountLimitFields = ({ onLeave }: { onLeave: () => void }) => {
  const { labels, generalLabels } = useLabelProvider<'amountUnlimited'>(
    SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
  );
  const fields = usePaymentAgreementAvtaleGiroMandatoryFormFields();
  const amountLimitField = getMandatoryField(fields, 'amountLimit');
  const form = useForm('AmountLimitFields');
  const { values, dirty = false, hasValidationErrors } = useFormState<FormValues>({ subscription });
  return (
    <HubSpokeContainer
      headerTitle={amountLimitField.label}
      onGoBack={useDirtyCheckHandler(dirty, onLeave)}
    >
      <KeyboardFormLayout
        submitButtonLabel={generalLabels.submitButtonTitle}
        onSubmitPress={form.submit}
        isSubmitDisabled={hasValidationErrors}
      >
        <FieldTextInput
          id="amountLimit"
          mandatoryFieldConfig={amountLimitField}
          keyboardType="number-pad"
          inputFilter={keepAmount}
          informationText={values.amountLimit ? undefined : labels.amountUnlimited}
          showClearButton
          autoFocus
        />
      </KeyboardFormLayout>
    </HubSpokeContainer>
  );
};

const AmountLimit = ({ route }: SceneProps<AmountLimitPayload>) => {
  const { payload } = route.params;
  const answer = useSceneAnswer();
  const [initialValues] = useState<FormValues>({
    // A point would part thousands as soon as another digit is typed.
    amountLimit: payload?.amountLimit?.replace('.', ','),
  });
  return (
    <Form<FormValues>
      initialValues={initialValues}
      onSubmit={({ amountLimit }) =>
        answer(() => payload?.onSubmit(amountLimit?.replace(',', '.') || undefined))
      }
    >
      {() => <AmountLimitFields onLeave={() => answer()} />}
    </Form>
  );
};

/** The most that a creditor may collect at once; an empty field removes the limit. */
export const PaymentAgreementAvtaleGiroAmountLimitScene = sceneConnect(AmountLimit, {
  sceneType: SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_AMOUNT_LIMIT,
});
