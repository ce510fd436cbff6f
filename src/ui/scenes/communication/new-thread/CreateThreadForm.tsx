import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { assertExistsAll } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxInputSwitch } from '~/ui/components/form/box-inputs/BoxInputSwitch';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { AdvisorOption } from './advisorOptions';
import { ReceiverField } from './ReceiverField';

export type ThreadForm = {
  agreementCombinedKey?: string;
  subject: string;
  categoryId?: number;
  /** The value of an option. */
  advisor?: string;
  isPrivate: boolean;
};

type Props = {
  senders: readonly SelectOption<string>[];
  categories: readonly SelectOption<number>[];
  advisorOptions: readonly AdvisorOption[];
  initialSender?: string;
  initialAdvisor?: string;
  onSubmit: (form: ThreadForm) => void;
};

const useFieldConfigs = () => {
  const { sender, subject, category, receiver, privateMessage } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.COMMUNICATION_CREATE_THREAD_FORM,
  );
  return assertExistsAll({ sender, subject, category, receiver, privateMessage });
};

export const CreateThreadForm = ({
  senders,
  categories,
  advisorOptions,
  initialSender,
  initialAdvisor,
  onSubmit,
}: Props) => {
  const { labels } = useLabelProvider<'submitButtonLabel'>();
  const configs = useFieldConfigs();
  const [initialValues] = useState<ThreadForm>({
    agreementCombinedKey: initialSender,
    subject: '',
    advisor: initialAdvisor,
    isPrivate: false,
  });

  return (
    <Form<ThreadForm> initialValues={initialValues} onSubmit={onSubmit}>
      {({ handleSubmit, values, form }) => (
        <KeyboardAnimation
          render={(keyboardAnimationProps) => (
            <>
              <ScrollView contentContainerStyle={styles.fields} keyboardShouldPersistTaps="handled">
                {senders.length > 1 && (
                  <BoxSelectInputField
                    id="agreementCombinedKey"
                    mandatoryFieldConfig={configs.sender}
                    options={senders}
                    sceneTitle={configs.sender.label}
                  />
                )}
                <BoxTextInputFields
                  fields={[{ id: 'subject', mandatoryFieldConfig: configs.subject }]}
                  sceneTitle={configs.subject.label}
                />
                <BoxSelectInputField
                  id="categoryId"
                  mandatoryFieldConfig={configs.category}
                  options={categories}
                  sceneTitle={configs.category.label}
                />
                <ReceiverField
                  mandatoryFieldConfig={configs.receiver}
                  advisorOptions={advisorOptions}
                  sender={values.agreementCombinedKey}
                />
                <BoxInputSwitch
                  title={configs.privateMessage.label}
                  value={values.isPrivate}
                  onValueChange={(isPrivate) => form.change('isPrivate', isPrivate)}
                />
              </ScrollView>
              <KeyboardAccessoryView
                keyboardAnimationProps={keyboardAnimationProps}
                colorPairBrandVariation={colorScheme.mutedColors.mute1}
              >
                <SceneSubmitButton
                  title={labels.submitButtonLabel}
                  disabled={!values.advisor}
                  onPress={() => handleSubmit()}
                />
              </KeyboardAccessoryView>
            </>
          )}
        />
      )}
    </Form>
  );
};

const styles = StyleSheet.create({ fields: { paddingTop: 20, paddingBottom: 100 } });
