import { type ComponentRef, createRef, type ReactNode, useState } from 'react';
import type { TextInput } from 'react-native';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { keyboardFieldProps } from '~/ui/components/form/keyboard/keyboardFieldProps';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ReceiverInputSheet } from '~/ui/scenes/payments/internal/receiver-input/ReceiverInputSheet';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { chooseForeignResponse } from '../chooseForeignResponse';
import type { ForeignSubFormPayload } from '../ForeignSubFormPayload';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';
import type { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { useGetForeignMandatoryValidatedFieldPv2 } from '../useForeignMandatoryFields';
import { useForeignTransferSubmitHandlerPv2 } from '../useForeignTransferSubmitHandlerPv2';

type Props = ForeignSubFormPayload & {
  errorScene: ForeignFormDescriptionKeys;
  title: string;
  fields: readonly {
    id: string;
    /** The bank's name for the field. */
    configKey: string;
    /** Stands before what is typed. */
    prefix?: string;
  }[];
  /** Drawn below the text fields. */
  children?: ReactNode;
};

/** Some texts of the transfer, which the bank checks before they are taken over. */
export const ForeignInformationForm = ({
  errorScene,
  title,
  fields,
  children,
  formValues,
  onSubmit,
  ...validation
}: Props) => {
  const { foreignBankInformationSubmit } = usePaymentLabels();
  const getField = useGetForeignMandatoryValidatedFieldPv2(
    validation.validateForeignTransferResponse,
  );
  const answerOpener = useSceneAnswer();
  const { loading, foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    ...validation,
    errorScene,
  });
  const [inputRefs] = useState(() => fields.map(() => createRef<ComponentRef<typeof TextInput>>()));
  const { payment } = colorScheme.commonColors;

  return (
    <ReceiverInputSheet title={title}>
      <Form<ForeignTransferFormValues>
        initialValues={formValues}
        onSubmit={(values, form) =>
          foreignSubmitHandler({
            values,
            form,
            onPassed: (answer, automaticallyChangedDate) =>
              answerOpener(() =>
                onSubmit({
                  formValues: values,
                  validateForeignTransferResponse: chooseForeignResponse(
                    answer,
                    automaticallyChangedDate,
                    validation,
                  ),
                  automaticallyChangedDate,
                }),
              ),
          })
        }
      >
        {({ handleSubmit }) => (
          <KeyboardFormLayout
            submitButtonLabel={foreignBankInformationSubmit}
            onSubmitPress={handleSubmit}
            isSubmitDisabled={loading}
            colorPairBrandVariation={payment}
            barColor={payment.bg.variation3}
          >
            {fields.map(({ id, configKey, prefix }, index) => (
              <FieldTextInput
                key={id}
                id={id}
                prefix={prefix}
                inputRef={inputRefs[index]}
                mandatoryFieldConfig={getField(configKey)}
                colorPairBrandVariation={payment}
                showClearButton
                autoFocus={index === 0}
                {...keyboardFieldProps(inputRefs, index, handleSubmit)}
              />
            ))}
            {children}
          </KeyboardFormLayout>
        )}
      </Form>
    </ReceiverInputSheet>
  );
};
