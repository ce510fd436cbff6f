import { ScrollView, StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { PrivateOnly } from '~/core/accountHolders/PrivateOnly';
import { SitecoreFeatureEnabled } from '~/core/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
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
