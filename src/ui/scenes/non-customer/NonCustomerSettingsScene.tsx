import { ScrollView, StyleSheet, View } from 'react-native';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { AppVersion } from '~/ui/scenes/settings/shared/AppVersion';
import { LanguageSettingsRow } from '~/ui/scenes/settings/shared/LanguageSettingsRow';
import { LoginSettingsContainer } from '~/ui/scenes/settings/shared/LoginSettingsContainer';
import { LogoutSettingsRow } from './LogoutSettingsRow';

const NonCustomerSettings = () => (
  <SceneBackground navHeaderTop navTabBottom testID={SceneType.NON_CUSTOMER_SETTINGS}>
    <ScrollView>
      <LogoutSettingsRow />
      <LoginSettingsContainer />
      <View style={styles.boxes}>
        <LanguageSettingsRow />
      </View>
    </ScrollView>
    <AppVersion />
  </SceneBackground>
);

export const NonCustomerSettingsScene = sceneConnect(NonCustomerSettings, {
  sceneType: SceneType.NON_CUSTOMER_SETTINGS,
});

const styles = StyleSheet.create({ boxes: { marginTop: 10 } });
