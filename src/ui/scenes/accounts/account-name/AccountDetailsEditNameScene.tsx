import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { queryClient } from '~/api/provider/queryClient';
import { useUpdateAccountName } from '~/api/queries/accounts/useUpdateAccountName';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useRefreshAccounts } from '~/core/accountHolders/useRefreshAccounts';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { Spinner } from '~/ui/components/loading/Spinner';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

export type AccountDetailsEditNameScenePayload = {
  accountCombinedKey: string;
  accountName: string;
};
type NameForm = { accountName?: string };

const testIds = obtainFunctionalTestElements(SceneType.ACCOUNT_DETAILS_EDIT_NAME);

const useRenaming = (accountCombinedKey: string) => {
  const { mutateAsync: updateAccountName } = useUpdateAccountName();
  const refreshAccounts = useRefreshAccounts();
  return useSaving<NameForm>({
    kind: 'setting',
    errorConfig: NO_ACTION_ERROR_CONFIG,
    send: async ({ accountName = '' }) => {
      Keyboard.dismiss();
      await updateAccountName({ accountCombinedKey, newAccountName: accountName });
      await refreshAccounts();
      // Cards, agreements and others name the account, too.
      void queryClient.invalidateQueries();
      return undefined;
    },
  });
};

const AccountDetailsEditName = ({ route }: SceneProps<AccountDetailsEditNameScenePayload>) => {
  const payload = route.params.payload;
  const { labels } = useLabelProvider<'saveButton'>();
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.ACCOUNT_DETAILS_EDIT_NAME,
  );
  const { isSaving, save } = useRenaming(payload.accountCombinedKey);
  const [initialValues] = useState<NameForm>({ accountName: payload.accountName });

  return (
    <Form<NameForm> initialValues={initialValues} onSubmit={save}>
      {({ handleSubmit }) => (
        <HubSpokeContainer disableNavigation={isSaving}>
          <KeyboardAnimation
            render={(keyboardAnimationProps) => (
              <>
                <ScrollView
                  keyboardShouldPersistTaps="handled"
                  contentContainerStyle={styles.content}
                >
                  <FieldTextInput
                    id="accountName"
                    mandatoryFieldConfig={getMandatoryField(fields, 'accountName')}
                    editable={!isSaving}
                    autoFocus
                    allowFontScaling={false}
                    returnKeyType="done"
                    onSubmitEditing={() => handleSubmit()}
                    testID={testIds.inputNameField}
                  />
                  <View style={styles.spinner}>
                    {isSaving && (
                      <Spinner type={SpinnerAnimations.SECONDARY_SPINNER} size="small" />
                    )}
                  </View>
                </ScrollView>
                <KeyboardAccessoryView keyboardAnimationProps={keyboardAnimationProps}>
                  <SceneSubmitButton
                    title={labels.saveButton}
                    testID={testIds.okButton}
                    onPress={() => handleSubmit()}
                  />
                </KeyboardAccessoryView>
              </>
            )}
          />
        </HubSpokeContainer>
      )}
    </Form>
  );
};

/** The customer gives an account a name of their choice. */
export const AccountDetailsEditNameScene = sceneConnect(AccountDetailsEditName, {
  sceneType: SceneType.ACCOUNT_DETAILS_EDIT_NAME,
});

const styles = StyleSheet.create({
  content: { paddingTop: 20 },
  spinner: { alignItems: 'center', minHeight: 30 },
});
