import { ScrollView, StyleSheet } from 'react-native';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import type { OnAuthCodeReceived } from '../shared/accessProviderLogin';
import { type SsnPinForm, useSsnPinLogin } from './useSsnPinLogin';

const useMandatoryFormFields = () => {
  const fields = useSelectorWithParams(dataContextSelector.mandatoryFieldsByType, SceneType.LOGIN);
  return { ssn: getMandatoryField(fields, 'ssn'), ssnPin: getMandatoryField(fields, 'ssnPin') };
};

type LabelKey = 'ssnLoginButtonLabel' | 'ssnLoginErrorLabel';

const secretInput = {
  keyboardType: 'number-pad',
  autoComplete: 'off',
  autoCorrect: false,
  showCounter: false,
} as const;

export const SsnPinLoginView = ({
  onAuthCodeReceived,
}: {
  onAuthCodeReceived: OnAuthCodeReceived;
}) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.LOGIN);
  const { ssn, ssnPin } = useMandatoryFormFields();
  const { logIn, isRefused } = useSsnPinLogin(onAuthCodeReceived);
  if (!logIn) {
    return null;
  }
  return (
    <Form<SsnPinForm> onSubmit={logIn}>
      {({ handleSubmit, modifiedSinceLastSubmit, submitting }) => (
        <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="none">
          <FieldTextInput id="ssn" mandatoryFieldConfig={ssn} {...secretInput} />
          <FieldTextInput
            id="ssnPin"
            mandatoryFieldConfig={ssnPin}
            error={
              isRefused && !modifiedSinceLastSubmit && !submitting
                ? labels.ssnLoginErrorLabel
                : undefined
            }
            secureTextEntry
            {...secretInput}
          />
          <SceneSubmitButton
            title={labels.ssnLoginButtonLabel}
            disabled={submitting}
            onPress={() => handleSubmit()}
            style={styles.button}
          />
        </ScrollView>
      )}
    </Form>
  );
};

const styles = StyleSheet.create({ button: { marginHorizontal: 20, marginVertical: 20 } });
