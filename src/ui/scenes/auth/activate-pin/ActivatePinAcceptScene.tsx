import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Button } from '~/ui/components/buttons/Button';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBody } from '~/ui/components/text/TextBody';

const testIds = obtainFunctionalTestElements(SceneType.ACTIVATE_PIN_ACCEPT);

type LabelKey = 'acceptLoginDescription' | 'acceptButtonLabel' | 'noThankYou';

const ActivatePinAcceptSceneContent = () => {
  const dispatch = useDispatch();
  const { navigateRequest } = useAppNavigation();
  const { labels } = useLabelProvider<LabelKey>();
  const decline = () =>
    dispatch(AuthSagaActions.setLoginStrategyChoiceRequest(LoginStrategyChoice.IGNORED));
  return (
    <SceneBackground navHeaderTop testID={SceneType.ACTIVATE_PIN_ACCEPT}>
      <View style={styles.content}>
        <TextBody text={labels.acceptLoginDescription} style={styles.description} />
        <Button
          type="submit"
          title={labels.acceptButtonLabel}
          testID={testIds.activate}
          onPress={() => navigateRequest(SceneProcedures.activatePinRepeatScene())}
          style={styles.button}
        />
        <ButtonShy
          title={labels.noThankYou}
          testID={testIds.notNow}
          onPress={decline}
          wrapperStyle={styles.button}
        />
      </View>
    </SceneBackground>
  );
};

/** Offers a PIN in place of the national login. */
export const ActivatePinAcceptScene = sceneConnect(ActivatePinAcceptSceneContent, {
  sceneType: SceneType.ACTIVATE_PIN_ACCEPT,
});

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 30,
    paddingBottom: 40,
  },
  description: { textAlign: 'center', marginBottom: 20 },
  button: { minWidth: 200, marginTop: 20 },
});
