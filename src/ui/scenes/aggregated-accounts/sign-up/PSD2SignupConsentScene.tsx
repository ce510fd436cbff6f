import { ScrollView, StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

const PSD2SignupConsent = () => {
  const { labels } = useLabelProvider<'consentText' | 'approveConsentButton'>();
  const { navigateRequest } = useAppNavigation();
  return (
    <SceneBackground navHeaderTop>
      <ScrollView contentContainerStyle={styles.body}>
        <HtmlText html={labels.consentText} />
      </ScrollView>
      <SceneFooterButton
        title={labels.approveConsentButton}
        onPress={() => navigateRequest(SceneProcedures.psd2SignupCreateCredentialScene())}
      />
    </SceneBackground>
  );
};

/** What the customer allows before the bank may read their accounts elsewhere. */
export const PSD2SignupConsentScene = sceneConnect(PSD2SignupConsent, {
  sceneType: SceneType.PSD2_SIGNUP_CONSENT,
});

const styles = StyleSheet.create({ body: { padding: 30 } });
