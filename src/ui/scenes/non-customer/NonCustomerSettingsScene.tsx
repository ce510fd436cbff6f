import { ScrollView, StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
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
