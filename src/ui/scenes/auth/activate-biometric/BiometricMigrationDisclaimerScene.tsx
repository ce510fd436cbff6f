import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBody } from '~/ui/components/text/TextBody';
import { BiometricImage } from './BiometricImage';

const BiometricMigrationDisclaimerSceneContent = () => {
  const dispatch = useDispatch();
  const { labels } = useLabelProvider<'textBody' | 'buttonLabel'>();
  return (
    <SceneBackground navHeaderTop>
      <View style={styles.content}>
        <View style={styles.picture}>
          <BiometricImage />
        </View>
        <TextBody text={labels.textBody} style={styles.text} />
        <ButtonPlain
          type="action"
          title={labels.buttonLabel}
          onPress={() => dispatch(AuthSagaActions.acceptBiometricMigration())}
        />
      </View>
    </SceneBackground>
  );
};

/** Tells why biometrics have to be set up anew. */
export const BiometricMigrationDisclaimerScene = sceneConnect(
  BiometricMigrationDisclaimerSceneContent,
  { sceneType: SceneType.BIOMETRIC_MIGRATION_DISCLAIMER },
);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', paddingHorizontal: 30, paddingBottom: 40 },
  picture: { flex: 1, justifyContent: 'center' },
  text: { textAlign: 'center', marginBottom: 40 },
});
