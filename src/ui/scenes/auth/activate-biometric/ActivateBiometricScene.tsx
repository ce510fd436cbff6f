import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { Button } from '~/ui/components/buttons/Button';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBody } from '~/ui/components/text/TextBody';
import { BiometricImage } from './BiometricImage';
import { useActivateBiometric } from './useActivateBiometric';

const testIds = obtainFunctionalTestElements(SceneType.ACTIVATE_BIOMETRIC);

type LabelKey = 'activateBiometricDescription' | 'acceptButtonLabel' | 'notNowButtonLabel';

const ActivateBiometricSceneContent = () => {
  const { labels } = useLabelProvider<LabelKey>();
  const { activateBiometrics, keepPinOnly } = useActivateBiometric();
  return (
    <SceneBackground navHeaderTop testID={SceneType.ACTIVATE_BIOMETRIC}>
      <View style={styles.content}>
        <View style={styles.picture}>
          <BiometricImage />
        </View>
        <TextBody text={labels.activateBiometricDescription} style={styles.description} />
        <Button
          type="submit"
          title={labels.acceptButtonLabel}
          testID={testIds.activateBiometric}
          onPress={activateBiometrics}
          style={styles.button}
        />
        <Button
          title={labels.notNowButtonLabel}
          testID={testIds.notNow}
          onPress={keepPinOnly}
          style={styles.button}
        />
      </View>
    </SceneBackground>
  );
};

/** Offers biometrics on top of the PIN. */
export const ActivateBiometricScene = sceneConnect(ActivateBiometricSceneContent, {
  sceneType: SceneType.ACTIVATE_BIOMETRIC,
});

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', paddingHorizontal: 30, paddingBottom: 40 },
  picture: { flex: 1, justifyContent: 'center' },
  description: { textAlign: 'center', marginBottom: 20 },
  button: { minWidth: 200, marginTop: 20 },
});
