import { ScrollView, StyleSheet, View } from 'react-native';
import type { TinkCredential, TinkProvider } from '~/api/types/tink';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Form } from '~/ui/components/form/adapter/Form';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useCreateOrReauthenticateCredential } from '../internal/useCreateOrReauthenticateCredential';
import { LoginFieldRows } from '../login-form/LoginFieldRows';
import { type LoginFormValues, toLoginValues } from '../login-form/loginFields';
import { FormSubmitButton } from './FormSubmitButton';
import { statusFormStyles } from './statusFormStyles';
import { useCredentialProvider } from './useCredentialProvider';

type LabelKey = 'statusAuthFieldRequiredErrorMessage' | 'statusAuthSubmitButtonTitle';

const noValues: LoginFormValues = {};

const NewLogin = ({
  credential,
  provider,
}: {
  credential: TinkCredential;
  provider: TinkProvider;
}) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PSD2_CREDENTIAL_STATUS);
  const sendLogin = useCreateOrReauthenticateCredential()(provider);
  const { fields, passwordHelpText } = provider;
  return (
    <Form<LoginFormValues>
      initialValues={noValues}
      onSubmit={(values) => sendLogin(toLoginValues(fields, values))}
    >
      {({ handleSubmit, hasValidationErrors }) => (
        <View style={statusFormStyles.fill}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={statusFormStyles.content}
          >
            <LoginFieldRows
              fields={fields}
              requiredMessage={labels.statusAuthFieldRequiredErrorMessage}
            />
            <View style={styles.texts}>
              <TextPlain text={passwordHelpText ?? ''} fontSize={13} />
              <TextPlain
                text={credential.statusPayload ?? ''}
                fontSize={13}
                color={colorScheme.spotColors.red.color}
              />
            </View>
          </ScrollView>
          <FormSubmitButton
            title={labels.statusAuthSubmitButtonTitle}
            disabled={hasValidationErrors}
            onPress={() => handleSubmit()}
            backgroundColor={colorScheme.mutedColors.mute1.bg.color}
          />
        </View>
      )}
    </Form>
  );
};

/** The other bank has refused the login: the customer tries again. */
export const TinkStatusAuthenticationError = ({ credential }: { credential: TinkCredential }) => {
  const { provider, isLoaded } = useCredentialProvider(credential);
  return isLoaded ? (
    <NewLogin
      credential={credential}
      provider={assertExists(provider, 'Provider should be defined')}
    />
  ) : null;
};

const styles = StyleSheet.create({ texts: { padding: 30, gap: 16 } });
