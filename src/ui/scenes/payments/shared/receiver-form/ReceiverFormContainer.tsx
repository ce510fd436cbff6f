import { type ReactNode, useState } from 'react';
import type { FormRenderProps } from 'react-final-form';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Form } from '~/ui/components/form/adapter/Form';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { useAccountNumberMandatoryFields } from '../useAccountNumberMandatoryFields';
import type { ReceiverFormType } from './ReceiverFormType';
import { ReceiverInputFields } from './ReceiverInputFields';
import { useBankNameLookup } from './useBankNameLookup';

export type ReceiverFormValues = {
  clearingNumber?: string;
  accountNumber?: string;
  name?: string;
};

type Props = {
  receiverFormType: ReceiverFormType;
  submitButtonLabel: string;
  onFormSubmit: (values: ReceiverFormValues) => unknown;
  initialValues?: ReceiverFormValues;
  /** While the caller is busy, nothing can be typed. */
  loading?: boolean;
  /** Whether the customer wants the receiver to be saved. */
  saveRecieverValue?: boolean;
  colorPairBrandVariation?: ColorPair;
  keyboardAccessoryViewBackgroundColor?: string;
  /** Drawn below the fields. */
  children?: (form: FormRenderProps<ReceiverFormValues>) => ReactNode;
};

/** A form for an account at any bank of the country. */
export const ReceiverFormContainer = ({
  receiverFormType,
  submitButtonLabel,
  onFormSubmit,
  initialValues: givenValues,
  loading = false,
  saveRecieverValue = false,
  colorPairBrandVariation,
  keyboardAccessoryViewBackgroundColor,
  children,
}: Props) => {
  const { labels } = useLabelProvider<'unknownClearingNumberError'>(SceneType.ACCOUNT_NUMBER);
  const mandatoryFormFields = useAccountNumberMandatoryFields();
  const { bankName, isUnknown, lookUp, forget } = useBankNameLookup();
  const [initialValues] = useState(givenValues);

  return (
    <Form<ReceiverFormValues>
      initialValues={initialValues}
      onSubmit={async (values) => {
        await onFormSubmit(values);
      }}
    >
      {(form) => (
        <KeyboardFormLayout
          submitButtonLabel={submitButtonLabel}
          onSubmitPress={form.handleSubmit}
          isSubmitDisabled={form.hasValidationErrors}
          loading={loading}
          colorPairBrandVariation={colorPairBrandVariation}
          barColor={keyboardAccessoryViewBackgroundColor}
        >
          <ReceiverInputFields
            mandatoryFormFields={mandatoryFormFields}
            receiverFormType={receiverFormType}
            saveRecieverValue={saveRecieverValue}
            bankName={bankName}
            clearingNumberError={isUnknown ? labels.unknownClearingNumberError : undefined}
            onRegComplete={lookUp}
            removeShowClearingNumberError={forget}
            loading={loading}
            colorPairBrandVariation={colorPairBrandVariation}
          />
          {children?.(form)}
        </KeyboardFormLayout>
      )}
    </Form>
  );
};
