import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { queryClient } from '~/api/provider/queryClient';
import { tarnTransactionDetailsQueryCategory } from '~/api/queries/transactions/useTarnTransactionDetails';
import { useUpdateInfiniteTransaction } from '~/api/queries/transactions/useUpdateInfiniteTransaction';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import {
  KeyboardAnimation,
  type KeyboardAnimationHandle,
} from '~/ui/components/form/keyboard/KeyboardAnimation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { EditTransactionTextPayload } from './EditTransactionTextPayload';
import { getTextToSave } from './getTextToSave';

type TextForm = { transactionText?: string };

const useMandatoryFormFields = () => {
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.EDIT_TRANSACTION_TEXT,
  );
  return { transactionText: getMandatoryField(fields, 'transactionText') };
};

const EditTransactionText = ({ route }: SceneProps<EditTransactionTextPayload>) => {
  const { transactionCombinedKey, transactionText, customizedText } = route.params.payload;
  const { labels } = useLabelProvider<'submitButtonTitle'>();
  const fields = useMandatoryFormFields();
  const { mutateAsync: updateTransaction } = useUpdateInfiniteTransaction();
  const keyboard = useRef<KeyboardAnimationHandle>(null);
  const [initialValues] = useState<TextForm>({
    transactionText: customizedText === '' ? transactionText : customizedText,
  });

  const { isSaving, save } = useSaving<TextForm>({
    kind: 'setting',
    errorConfig: NO_ACTION_ERROR_CONFIG,
    send: async (values) => {
      await updateTransaction({
        transactionCombinedKey,
        transactionText: getTextToSave(
          values.transactionText,
          transactionText,
          fields.transactionText,
        ),
        setTransactionText: true,
      });
      void queryClient.invalidateQueries({ queryKey: [tarnTransactionDetailsQueryCategory] });
      return undefined;
    },
  });

  return (
    <Form<TextForm> initialValues={initialValues} onSubmit={save}>
      {({ handleSubmit, invalid }) => {
        const submit = () => {
          keyboard.current?.forceLeave();
          void handleSubmit();
        };
        return (
          <HubSpokeContainer disableNavigation={isSaving}>
            <KeyboardAnimation
              ref={keyboard}
              render={(keyboardAnimationProps) => (
                <LoadView loading={isSaving} keepChildStaged>
                  <ScrollView
                    keyboardShouldPersistTaps="handled"
                    contentContainerStyle={styles.content}
                  >
                    <FieldTextInput
                      id="transactionText"
                      mandatoryFieldConfig={fields.transactionText}
                      placeholder={transactionText}
                      autoFocus
                      showClearButton
                      returnKeyType="done"
                      onSubmitEditing={submit}
                    />
                  </ScrollView>
                  <KeyboardAccessoryView keyboardAnimationProps={keyboardAnimationProps}>
                    <SceneSubmitButton
                      title={labels.submitButtonTitle}
                      disabled={invalid}
                      onPress={submit}
                    />
                  </KeyboardAccessoryView>
                </LoadView>
              )}
            />
          </HubSpokeContainer>
        );
      }}
    </Form>
  );
};

/** The customer gives a booked transaction a text of their own. */
export const EditTransactionTextScene = sceneConnect(EditTransactionText, {
  sceneType: SceneType.EDIT_TRANSACTION_TEXT,
});

const styles = StyleSheet.create({ content: { paddingTop: 20 } });
