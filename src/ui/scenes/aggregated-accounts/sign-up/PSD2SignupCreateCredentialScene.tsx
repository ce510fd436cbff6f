import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BadgeImage } from '~/ui/components/badges/BadgeImage';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useCreateOrReauthenticateCredential } from '../internal/useCreateOrReauthenticateCredential';
import { LoginFieldBoxes } from '../login-form/LoginFieldBoxes';
import { type LoginFormValues, toFormValues, toLoginValues } from '../login-form/loginFields';
import { tinkSignupSelector } from '../shared/tinkSignupReducer';

const PSD2SignupCreateCredential = () => {
  const { labels, generalLabels } = useLabelProvider<'fieldRequiredErrorMessage'>();
  const provider = useSelector(tinkSignupSelector.provider);
  const sendLogin = useCreateOrReauthenticateCredential();
  const { navigateRequest } = useAppNavigation();
  const { fields, images, passwordHelpText } = provider;
  const [initialValues] = useState(() => toFormValues(fields));

  const submit = (values: LoginFormValues) => {
    sendLogin(provider)(toLoginValues(fields, values));
    navigateRequest(SceneProcedures.psd2CredentialStatusScene());
  };
  return (
    <SceneBackground navHeaderTop>
      <Form<LoginFormValues> initialValues={initialValues} onSubmit={submit}>
        {({ handleSubmit, hasValidationErrors }) => (
          <KeyboardAnimation
            render={(keyboardAnimationProps) => (
              <>
                <ScrollView
                  keyboardShouldPersistTaps="handled"
                  contentContainerStyle={styles.content}
                >
                  <View style={styles.bank}>
                    {images && <BadgeImage source={{ uri: images.icon }} />}
                    {Boolean(passwordHelpText) && (
                      <TextPlain text={passwordHelpText ?? ''} style={styles.help} />
                    )}
                  </View>
                  <LoginFieldBoxes
                    fields={fields}
                    requiredMessage={labels.fieldRequiredErrorMessage}
                  />
                </ScrollView>
                <KeyboardAccessoryView
                  keyboardAnimationProps={keyboardAnimationProps}
                  colorPairBrandVariation={colorScheme.mutedColors.mute1}
                >
                  <SceneSubmitButton
                    title={generalLabels.nextButtonTitle}
                    disabled={hasValidationErrors}
                    onPress={() => handleSubmit()}
                  />
                </KeyboardAccessoryView>
              </>
            )}
          />
        )}
      </Form>
    </SceneBackground>
  );
};

/** The login form of the other bank. What is typed here is sent, and kept nowhere. */
export const PSD2SignupCreateCredentialScene = sceneConnect(PSD2SignupCreateCredential, {
  sceneType: SceneType.PSD2_SIGNUP_CREATE_CREDENTIAL,
});

const styles = StyleSheet.create({
  content: { paddingTop: 24, paddingBottom: 100 },
  bank: { alignItems: 'center', gap: 16, paddingHorizontal: 30, paddingBottom: 24 },
  help: { textAlign: 'center' },
});
