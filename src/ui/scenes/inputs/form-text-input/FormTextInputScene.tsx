import { type ComponentRef, createRef, useState } from 'react';
import { ScrollView, type TextInput } from 'react-native';
import { isAndroid } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { getBackgroundColor } from '~/ui/components/form/box-inputs/backgroundVariation';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import type {
  TextFieldValues,
  TextInputScenePayload,
} from '~/ui/components/form/fields/TextInputScenePayload';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { KeyboardSpacer } from '~/ui/components/form/keyboard/KeyboardSpacer';
import { keyboardFieldProps } from '~/ui/components/form/keyboard/keyboardFieldProps';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { transformFieldsToInitialValues } from './transformFieldsToInitialValues';

type Props = SceneProps<TextInputScenePayload>;

const testIds = obtainFunctionalTestElements(SceneType.FORM_TEXT_INPUT);

/** Between the last field and the keyboard, for the submit button. */
const SPACE_BELOW_FIELDS = 60;

const noFields: TextInputScenePayload = { fields: [], onChangeValues: () => undefined };

const FormTextInputSceneView = ({ route: { params } }: Props) => {
  const {
    onChangeValues,
    handleSubmitValidation,
    keyboardFieldOptions,
    focusField,
    autoFocus = true,
    colorPairBrandVariation,
    bgVariation,
    ...payload
  } = params.payload ?? noFields;
  const { generalLabels } = useLabelProvider();
  const answer = useSceneAnswer();
  const [fields] = useState(payload.fields);
  const [initialValues] = useState(() => transformFieldsToInitialValues(fields));
  const [inputRefs] = useState(() => fields.map(() => createRef<ComponentRef<typeof TextInput>>()));
  const focusedField = autoFocus ? (focusField ?? fields[0]?.id) : undefined;
  const backgroundColor = getBackgroundColor(colorPairBrandVariation, bgVariation);

  const submit = (values: TextFieldValues) => {
    const accept = () => answer(() => onChangeValues(values));
    return handleSubmitValidation ? handleSubmitValidation(values, accept) : accept();
  };

  return (
    <Form<TextFieldValues> initialValues={initialValues} onSubmit={submit}>
      {({ handleSubmit, submitting }) => {
        const submitButton = {
          title: generalLabels.submitButtonTitle,
          disabled: submitting,
          onPress: () => handleSubmit(),
        };
        return (
          <KeyboardAnimation
            render={(keyboardAnimationProps) => (
              <HubSpokeContainer
                headerTitle={params.title}
                backgroundColor={backgroundColor}
                colorSwatchForeground={colorPairBrandVariation?.fg}
                onGoBack={() => answer()}
              >
                <ScrollView
                  keyboardShouldPersistTaps="handled"
                  contentContainerStyle={{
                    paddingTop: 20,
                    paddingBottom: keyboardAnimationProps.keyboardEndHeight + SPACE_BELOW_FIELDS,
                  }}
                >
                  {fields.map(({ value, formatValue, onChangeValue, ...field }, index) => (
                    <FieldTextInput
                      testID={testIds.textInputFiled}
                      {...field}
                      key={field.id}
                      inputRef={inputRefs[index]}
                      scrollEnabled={false}
                      colorPairBrandVariation={colorPairBrandVariation}
                      autoFocus={field.id === focusedField}
                      {...keyboardFieldProps(
                        inputRefs,
                        index,
                        keyboardFieldOptions?.lastInputSubmit ? handleSubmit : undefined,
                        keyboardFieldOptions?.options,
                      )}
                    />
                  ))}
                </ScrollView>
                {isAndroid() ? (
                  <>
                    <SceneFooterButton {...submitButton} backgroundColor="transparent" />
                    <KeyboardSpacer {...keyboardAnimationProps} />
                  </>
                ) : (
                  <KeyboardAccessoryView
                    keyboardAnimationProps={keyboardAnimationProps}
                    backgroundColor={backgroundColor}
                  >
                    <SceneSubmitButton
                      {...submitButton}
                      testID={testIds.stringInputConfirmationButton}
                    />
                  </KeyboardAccessoryView>
                )}
              </HubSpokeContainer>
            )}
          />
        );
      }}
    </Form>
  );
};

export const FormTextInputScene = sceneConnect(FormTextInputSceneView, {
  sceneType: SceneType.FORM_TEXT_INPUT,
});
