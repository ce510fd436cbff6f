import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { loginStateSelector } from '~/core/login/loginReducer';
import { PIN_COMPLETE_LENGTH } from '~/core/login/PIN_COMPLETE_LENGTH';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { KeyButtonIcon } from '~/ui/components/num-keyboard/KeyButtonIcon';
import { NumKeyboard } from '~/ui/components/num-keyboard/NumKeyboard';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { PinInput } from '../pin-input/PinInput';
import { PinInputStatus } from '../pin-input/pinInputStatus';
import { FailedAttemptText } from './FailedAttemptText';
import { type PinLoginProps, usePinLogin } from './usePinLogin';
import { usePinLoginDialogs } from './usePinLoginDialogs';

const testIds = obtainFunctionalTestElements(SceneType.PIN_LOGIN);

type BiometricKeyProps = { onPress: () => Promise<void> };

const BiometricKey = ({ onPress }: BiometricKeyProps) => {
  const support = useSelector(loginStateSelector.biometricAuthenticationSupport);
  const { labels } = useLabelProvider<'biometricAlertReason'>();
  return (
    <KeyButtonIcon
      iconName={support === BiometricAuthenticationSupport.FACE ? 'faceId' : 'fingerprint'}
      accessibilityLabel={labels.biometricAlertReason}
      onPress={onPress}
    />
  );
};

/** The login by PIN, and by biometrics where the customer has chosen them. */
export const PinLogin = (props: PinLoginProps) => {
  const { labels } = useLabelProvider<'forgotPin'>();
  const { explainTooManyAttempts, askToResetPin } = usePinLoginDialogs();
  const login = usePinLogin({ ...props, explainTooManyAttempts });
  const { startBiometricLogin } = login;
  const { showUI, resetAndLogout } = props;

  const offerReset = async () => {
    if (await askToResetPin()) {
      resetAndLogout();
    }
  };

  return (
    <View style={styles.view}>
      <View style={styles.space} />
      <View style={styles.inputArea}>
        <PinInput
          values={login.values}
          pinCompleteLength={PIN_COMPLETE_LENGTH}
          status={login.status}
          focus={login.status === PinInputStatus.DEFAULT}
          onDeleteKeyPress={login.removeDigit}
          onAnimationComplete={login.completeAnimation}
        />
        <FailedAttemptText
          failedAttempts={login.failedAttempts}
          isShown={login.failedAttempts > 0 && login.values.length === 0}
        />
      </View>
      <TransitionFade show={showUI} softMount style={styles.buttonArea}>
        <ButtonShy
          type="action"
          title={labels.forgotPin}
          testID={testIds.forgotPinButton}
          disabled={!showUI}
          onPress={offerReset}
        />
      </TransitionFade>
      <NumKeyboard
        show={showUI}
        onNumKeyPress={login.enterDigit}
        renderLeftKeyButton={() =>
          startBiometricLogin && <BiometricKey onPress={startBiometricLogin} />
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 6, alignSelf: 'stretch' },
  space: { height: '6%' },
  inputArea: { flex: 3 },
  buttonArea: { flex: 2, alignItems: 'center', paddingTop: '4%' },
});
