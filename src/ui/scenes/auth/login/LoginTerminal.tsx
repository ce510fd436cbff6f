import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { LoginDescriptor } from '~/content/dataContext/LoginDescriptor';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { DemoLoginActions } from '~/core/demoMode/DemoLoginActions';
import { FeatureFlag } from '~/core/featureFlags/FeatureFlag';
import { useFeatureFlag } from '~/core/featureFlags/useFeatureFlag';
import { genericLoginType } from '~/core/functionalTestIds';
import { Button } from '~/ui/components/buttons/Button';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { OnAuthCodeReceived } from '../shared/accessProviderLogin';
import { LoginLogo } from './LoginLogo';
import { determineLogoUrl, getShownLoginTypes } from './loginTypes';
import { useLogin } from './useLogin';

type Props = {
  clientId: string;
  loginDescriptor: LoginDescriptor;
  onAuthCodeReceived: OnAuthCodeReceived;
};

type LabelKey = 'bankLogoUrl' | 'accessibilityLabelBankLogoAltText' | 'header' | 'description';

/** The ways to log in that the bank offers. */
export const LoginTerminal = ({ clientId, loginDescriptor, onAuthCodeReceived }: Props) => {
  const dispatch = useDispatch();
  const { labels } = useLabelProvider<LabelKey>();
  const isSsnPinOffered = useFeatureFlag(FeatureFlag.SSN_PIN_LOGIN);
  const logIn = useLogin(clientId, onAuthCodeReceived);
  const [demoLoginEnabled, setDemoLoginEnabled] = useState(false);
  const types = getShownLoginTypes(loginDescriptor.types, isSsnPinOffered);
  const logoUrl = labels.bankLogoUrl || determineLogoUrl(types);
  return (
    <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <View style={styles.upper}>
        {logoUrl && (
          <LoginLogo
            url={logoUrl}
            accessibilityLabel={labels.accessibilityLabelBankLogoAltText}
            onTenTaps={() => setDemoLoginEnabled(true)}
          />
        )}
        <TextPlain
          text={labels.header}
          fontWeight="black"
          accessibilityRole="header"
          style={styles.text}
        />
        <TextPlain text={labels.description} style={styles.text} />
      </View>
      <View style={[styles.lower, { justifyContent: logoUrl ? 'flex-end' : 'center' }]}>
        {types.map((loginType, index) => (
          <Button
            // biome-ignore lint/suspicious/noArrayIndexKey: the entries have no other identity
            key={index}
            type={index === 0 ? 'submit' : 'normal'}
            title={loginType.buttonLabel}
            testID={`${genericLoginType}${index}`}
            onPress={() => logIn(loginType)}
            style={styles.button}
          />
        ))}
        {demoLoginEnabled && (
          <Button
            title="Demo Login"
            onPress={() => dispatch(DemoLoginActions.start())}
            style={styles.button}
          />
        )}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 30, paddingBottom: 24 },
  upper: { flexGrow: 4, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 8, textAlign: 'center' },
  lower: { flexGrow: 1, alignItems: 'center', paddingTop: 16 },
  button: { width: '85%', minWidth: 200, marginTop: 12 },
});
