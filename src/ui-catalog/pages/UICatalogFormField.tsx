import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { sleep } from '~/base/helpers/sleep';
import {
  type ValidationRule,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import type { MaxLengthRule, MinLengthRule } from '~/content/dataContext/ValidationRules';
import { Button } from '~/ui/components/buttons/Button';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import type { InputRef } from '~/ui/components/form/text-input/TextInputView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { requiredRule } from '~/ui-catalog/kit/requiredRule';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const maxLength5: MaxLengthRule = {
  priority: 1,
  type: ValidationRuleType.MaxLength,
  value: 5,
  validationErrorLabel: 'MaxLength 5',
};
const minLength3: MinLengthRule = {
  priority: 1,
  type: ValidationRuleType.MinLength,
  value: 3,
  validationErrorLabel: 'MinLength 3',
};

const countries = [
  { label: 'Denmark', value: Country.DK },
  { label: 'Norway', value: Country.NO },
  { label: 'Sweden', value: Country.SE },
];

const focusChain = ['a', 'b', 'c'] as const;

const configure = (label: string, ...validationRules: ValidationRule[]) => ({
  label,
  validationRules,
});

const StatusBox = ({ children }: { children: ReactNode }) => (
  <View style={[styles.status, { backgroundColor: colorScheme.foregroundColors.dark.shade1 }]}>
    {children}
  </View>
);

const Status = ({ text, color }: { text: string; color?: string }) => (
  <TextPlain text={text} fontSize={13} color={color} />
);

const refuse = () => ({
  inputField: 'Damn',
  fieldSelectInputA: 'Some error',
  fieldSelectInputB: 'Some error',
});

const refusedInitialValues = { inputField: 'Test', fieldSelectInputB: Country.DK };

const RefusedForm = () => (
  <Form<object> initialValues={refusedInitialValues} onSubmit={refuse}>
    {({ handleSubmit }) => (
      <UICatalogSection text="FieldTextInput" style={styles.section}>
        <FieldTextInput id="inputField" mandatoryFieldConfig={configure('Some text input')} />
        <FieldTextInput
          id="inputField"
          mandatoryFieldConfig={configure('Some text input')}
          prefix="+45"
        />
        <FieldTextInput
          id="inputField"
          mandatoryFieldConfig={configure('editable false')}
          editable={false}
        />
        <BoxSelectInputField
          id="fieldSelectInputA"
          mandatoryFieldConfig={configure('Field select input')}
          options={countries}
        />
        <BoxSelectInputField
          id="fieldSelectInputB"
          mandatoryFieldConfig={configure('Field select input with default')}
          options={countries}
        />
        <Button title="Submit with errors" onPress={() => handleSubmit()} style={styles.button} />
      </UICatalogSection>
    )}
  </Form>
);

const FocusChain = () => {
  const a: InputRef = useRef(null);
  const b: InputRef = useRef(null);
  const c: InputRef = useRef(null);
  const inputs = { a, b, c };
  return (
    <UICatalogSection text="Dynamic refs with onEndEditing focus" style={styles.section}>
      {focusChain.map((id, index) => {
        const next = focusChain[index + 1] ?? 'a';
        return (
          <FieldTextInput
            key={id}
            id={id}
            mandatoryFieldConfig={configure(`${id}) onEndEditing jump to ${next}`, requiredRule)}
            inputRef={inputs[id]}
            onSubmitEditing={() => inputs[next].current?.focus()}
          />
        );
      })}
    </UICatalogSection>
  );
};

const RulesForm = () => {
  const [isEdited, setIsEdited] = useState(false);
  const nextInput: InputRef = useRef(null);
  return (
    <Form onSubmit={() => undefined}>
      {({ hasValidationErrors, validating }) => (
        <>
          <UICatalogSection text="FieldTextInput" style={styles.section}>
            <StatusBox>
              <Status text={`hasValidationErrors: ${hasValidationErrors}`} />
              <Status text={`validating: ${validating}`} />
            </StatusBox>
            <FieldTextInput
              id="textInputA"
              mandatoryFieldConfig={configure('Required rule', requiredRule)}
            />
            <FieldTextInput
              id="textInputB"
              mandatoryFieldConfig={configure('Maxlength rule', maxLength5)}
            />
            <FieldTextInput
              id="textInputB2"
              mandatoryFieldConfig={configure('Maxlength rule (overflowMaxLength)', maxLength5)}
              overflowMaxLength
            />
            <FieldTextInput
              id="textInputB"
              mandatoryFieldConfig={configure('onSubmitEditing next input focus')}
              onSubmitEditing={() => nextInput.current?.focus()}
            />
            <FieldTextInput
              id="textInputB"
              mandatoryFieldConfig={configure('Custom return key (returnKeyType) *', maxLength5)}
              inputRef={nextInput}
              returnKeyType="done"
              onSubmitEditing={() => setIsEdited(true)}
            />
            <StatusBox>
              <Status text={`* edit: ${isEdited}`} />
            </StatusBox>
            <FieldTextInput
              id="textInputC"
              mandatoryFieldConfig={configure('Multiline', maxLength5)}
              multiline
            />
          </UICatalogSection>
          <FocusChain />
        </>
      )}
    </Form>
  );
};

const failLate = async (value: string | undefined) => {
  await sleep(4000);
  return ['fail', 'fail2'].includes(value?.toLowerCase() ?? '') ? 'it failed' : undefined;
};

const AsyncForm = () => {
  const [changeCount, setChangeCount] = useState(0);
  const [submitted, setSubmitted] = useState('');
  return (
    <Form<{ textInputAsync?: string }>
      onSubmit={({ textInputAsync = '' }) => setSubmitted(textInputAsync)}
    >
      {({ handleSubmit, hasValidationErrors, validating }) => (
        <UICatalogSection text="Async" style={styles.section}>
          <FieldTextInput
            id="textInputAsync"
            mandatoryFieldConfig={configure('Async/Sync validation', requiredRule, minLength3)}
            validate={failLate}
            onChange={() => setChangeCount((count) => count + 1)}
          />
          <StatusBox>
            <Status
              text={`hasValidationErrors: ${hasValidationErrors}`}
              color={hasValidationErrors ? 'red' : 'green'}
            />
            <Status text={`validating: ${validating}`} color={validating ? 'blue' : 'darkgrey'} />
            <Status text={`count: ${changeCount}`} color="darkgrey" />
            <Status text={`Submit: ${submitted}`} color="darkgrey" />
          </StatusBox>
          <FieldTextInput
            id="textInputMaxlength"
            mandatoryFieldConfig={configure('Maxlength rule', maxLength5)}
          />
          <Button
            size="small"
            title="Submit"
            onPress={() => handleSubmit()}
            style={styles.button}
          />
        </UICatalogSection>
      )}
    </Form>
  );
};

export const UICatalogFormField = () => (
  <SceneBackground navHeaderTop>
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <RefusedForm />
      <RulesForm />
      <AsyncForm />
    </ScrollView>
  </SceneBackground>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 300 },
  section: { paddingVertical: 20 },
  status: { marginHorizontal: 20, marginBottom: 20, padding: 10, borderRadius: 6 },
  button: { marginHorizontal: 20, marginTop: 10 },
});
