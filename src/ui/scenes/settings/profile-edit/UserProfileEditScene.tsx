import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { useReadAnew } from '~/api/queries/readAnew';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import type { UserInformation } from '~/api/types/users';
import { assertExistsAll } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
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
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { MobileNumberFields } from './MobileNumberFields';
import type { UserProfileEditPayload } from './UserProfileEditPayload';
import { type ContactForm, useEditUserInformation } from './useEditUserInformation';

const useFieldConfigs = () => {
  const { countryPrefix, mobileNumber, emailAddress } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.USER_PROFILE_EDIT,
  );
  return assertExistsAll({ countryPrefix, mobileNumber, emailAddress });
};

const getInitialValues = ({ mobileNumber, email }: UserInformation): ContactForm => ({
  countryPrefix: mobileNumber?.countryPrefix || undefined,
  mobileNumber: mobileNumber?.number || undefined,
  emailAddress: email || undefined,
});

const UserProfileEdit = ({ route }: SceneProps<UserProfileEditPayload>) => {
  const { labels } = useLabelProvider<'submitButtonTitle' | 'infoText'>();
  const { emailAddress, ...phoneConfigs } = useFieldConfigs();
  const { save, isSaving } = useEditUserInformation(route.params.payload?.onComplete);
  const { data: user, error } = useUserInformation(useReadAnew());
  useErrorHandler(user ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  const keyboardAnimationRef = useRef<KeyboardAnimationHandle>(null);
  const numberRef = useRef<ComponentRef<typeof TextInput>>(null);

  return (
    <HubSpokeContainer disableNavigation={isSaving}>
      <LoadView loading={!user || isSaving} keepChildStaged>
        {user && (
          <Form<ContactForm>
            initialValues={getInitialValues(user)}
            keepDirtyOnReinitialize
            onSubmit={save}
          >
            {({ handleSubmit, values, pristine, hasValidationErrors }) => (
              <KeyboardAnimation
                ref={keyboardAnimationRef}
                render={(keyboardAnimationProps) => (
                  <>
                    <ScrollView
                      keyboardShouldPersistTaps="handled"
                      contentContainerStyle={[
                        styles.content,
                        { paddingBottom: keyboardAnimationProps.keyboardEndHeight + 80 },
                      ]}
                    >
                      <MobileNumberFields {...phoneConfigs} numberRef={numberRef} />
                      <FieldTextInput
                        id="emailAddress"
                        mandatoryFieldConfig={emailAddress}
                        keyboardType="email-address"
                        autoCapitalize="none"
                        autoCorrect={false}
                        returnKeyType="next"
                        onSubmitEditing={() => numberRef.current?.focus()}
                      />
                      <FadeGroup show={!values.mobileNumber && !values.emailAddress}>
                        <InfoTextNote text={labels.infoText} />
                      </FadeGroup>
                    </ScrollView>
                    <KeyboardAccessoryView keyboardAnimationProps={keyboardAnimationProps}>
                      <SceneSubmitButton
                        title={labels.submitButtonTitle}
                        disabled={hasValidationErrors || pristine}
                        onPress={() => {
                          keyboardAnimationRef.current?.forceLeave();
                          return handleSubmit();
                        }}
                      />
                    </KeyboardAccessoryView>
                  </>
                )}
              />
            )}
          </Form>
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** New contact data, which count once the customer has signed them. */
export const UserProfileEditScene = sceneConnect(UserProfileEdit, {
  sceneType: SceneType.USER_PROFILE_EDIT,
});

const styles = StyleSheet.create({ content: { paddingTop: 20 } });
