import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import type { TinkCredential, TinkProviderField } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useRequest } from '~/core/requests/useRequest';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { LoginFieldRows } from '../login-form/LoginFieldRows';
import { type LoginFormValues, toFormValues, toLoginValues } from '../login-form/loginFields';
import { statusFormStyles } from './statusFormStyles';

type LabelKey = 'statusAuthFieldRequiredErrorMessage' | 'statusAuthSubmitButtonTitle';

const SupplementalInformationForm = ({ id, information }: { id?: string; information: string }) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PSD2_CREDENTIAL_STATUS);
  const { request } = useRequest(
    TinkCredentialsSagaActions.addSupllementalInformationToTinkCredentials,
    NO_ACTION_ERROR_CONFIG,
  );
  // The other bank needs a while to tell what comes next.
  const [isSent, setIsSent] = useState(false);
  const [fields] = useState<readonly TinkProviderField[]>(() => JSON.parse(information));
  const [initialValues] = useState(() => toFormValues(fields));
  const submit = (values: LoginFormValues) => {
    if (id) {
      setIsSent(true);
      request({ id, information: toLoginValues(fields, values) }).catch(() => setIsSent(false));
    }
  };
  return (
    <Form<LoginFormValues> initialValues={initialValues} onSubmit={submit}>
      {({ handleSubmit, hasValidationErrors }) => (
        <KeyboardAnimation
          render={(keyboardAnimationProps) => (
            <View style={statusFormStyles.fill}>
              <ScrollView
                keyboardShouldPersistTaps="handled"
                contentContainerStyle={statusFormStyles.content}
              >
                <LoginFieldRows
                  fields={fields}
                  requiredMessage={labels.statusAuthFieldRequiredErrorMessage}
                />
              </ScrollView>
              <KeyboardAccessoryView
                keyboardAnimationProps={keyboardAnimationProps}
                colorPairBrandVariation={colorScheme.mutedColors.mute1}
              >
                <SceneSubmitButton
                  title={labels.statusAuthSubmitButtonTitle}
                  disabled={hasValidationErrors || isSent}
                  onPress={() => handleSubmit()}
                />
              </KeyboardAccessoryView>
            </View>
          )}
        />
      )}
    </Form>
  );
};

/** The other bank wants to know more, such as a code that it has sent. */
export const TinkStatusAwaitingSupplementalInformation = ({
  credential: { id, supplementalInformation },
}: {
  credential: TinkCredential;
}) =>
  supplementalInformation ? (
    <SupplementalInformationForm id={id} information={supplementalInformation} />
  ) : null;
