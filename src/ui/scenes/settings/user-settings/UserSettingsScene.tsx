import { ScrollView, StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { PrivateOnly } from '~/app/accountHolders/PrivateOnly';
import { SitecoreFeatureEnabled } from '~/app/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { useOpenAccountOrder } from '~/ui/scenes/financial-overview/shared/useOpenAccountOrder';
import { AppVersion } from '../shared/AppVersion';
import { LanguageSettingsRow } from '../shared/LanguageSettingsRow';
import { LoginSettingsContainer } from '../shared/LoginSettingsContainer';
import { ReconciliationRow } from './ReconciliationRow';
import { TransferLimitRow } from './TransferLimitRow';

type Labels =
  'showReconciliationText' | 'transferLimitButtonText' | 'editAccountOrderTitle' | 'bankIdLink';

const UserSettings = () => {
  const { labels } = useLabelProvider<Labels>();
  const { navigateRequest } = useAppNavigation();
  const openAccountOrder = useOpenAccountOrder();
  return (
    <SceneBackground navHeaderTop navTabBottom testID={SceneType.USER_SETTINGS}>
      <ScrollView contentContainerStyle={styles.list}>
        <LoginSettingsContainer />
        <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.RECONCILIATION}>
          <ReconciliationRow title={labels.showReconciliationText} />
        </SitecoreFeatureEnabled>
        <View style={styles.boxes}>
          <LanguageSettingsRow />
          <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.TRANSFER_LIMIT}>
            <TransferLimitRow title={labels.transferLimitButtonText} />
          </SitecoreFeatureEnabled>
        </View>
        {openAccountOrder && (
          <ScreenReaderConditional.Off>
            <ListRowStackNavigator
              title={labels.editAccountOrderTitle}
              stretchBorder
              onPress={openAccountOrder}
            />
          </ScreenReaderConditional.Off>
        )}
        <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.BANK_ID_ADMINITRATION}>
          <PrivateOnly>
            <BankCountry country={Country.NO}>
              <ListRowStackNavigator
                title={labels.bankIdLink}
                stretchBorder
                onPress={() => navigateRequest(SceneProcedures.bankIdScene())}
              />
            </BankCountry>
          </PrivateOnly>
        </SitecoreFeatureEnabled>
        <View style={styles.version}>
          <AppVersion />
        </View>
      </ScrollView>
    </SceneBackground>
  );
};

export const UserSettingsScene = sceneConnect(UserSettings, {
  sceneType: SceneType.USER_SETTINGS,
});

const styles = StyleSheet.create({
  // The button over the tab bar must not cover the last row.
  list: { paddingBottom: 100 },
  boxes: { marginTop: 10 },
  version: { marginTop: 20 },
});
