import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import type { SigningWayProps } from '../signing-scene/SigningWayProps';
import { SignerHelper } from './SignerHelper';
import { SignTextViewer } from './SignTextViewer';
import { useBiometricSigning } from './useBiometricSigning';

/** Shows what is signed; the customer confirms it with a finger or the face. */
export const BiometricSigning = (props: SigningWayProps) => {
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.SIGNING);
  const { signText, samlAssertion, confirm, approve, failAtSignerPage } =
    useBiometricSigning(props);
  return (
    <View style={styles.fill}>
      {signText ? <SignTextViewer signText={signText} /> : null}
      {samlAssertion && signText ? (
        <SignerHelper
          samlAssertion={samlAssertion}
          signText={signText}
          onSignatureReceived={approve}
          onError={failAtSignerPage}
        />
      ) : null}
      {confirm && (
        <ButtonPlain
          type="action"
          elevated
          title={labels.sceneTitle}
          onPress={confirm}
          style={styles.button}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  button: { alignSelf: 'center', marginVertical: 24 },
});
