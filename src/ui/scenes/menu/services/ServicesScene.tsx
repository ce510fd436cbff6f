import { ScrollView } from 'react-native';
import { obtainFunctionalTestElements } from '~/app/functionalTestIds';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { useProductAndServicesAvailable } from '../shared/useProductAndServicesAvailable';

const testIds = obtainFunctionalTestElements(SceneType.SERVICES);

type Labels =
  | 'psd2banksText'
  | 'pushNotificationsText'
  | 'avoidOverdraft'
  | 'insurances'
  | 'createAccount'
  | 'bankIdLink';

const Services = () => {
  const { labels } = useLabelProvider<Labels>();
  const { navigateRequest, navigateOverlayRequest } = useAppNavigation();
  const available = useProductAndServicesAvailable();
  return (
    <SceneBackground navHeaderTop navTabBottom testID={SceneType.SERVICES}>
      <ScrollView>
        {available.isPSD2Available && (
          <ListRowStackNavigator
            title={labels.psd2banksText}
            stretchBorder
            testID={testIds.psd2EntryButton}
            onPress={() => navigateRequest(SceneProcedures.psd2SignupAdditionalBanksScene())}
          />
        )}
        {available.isPushNotificationAvailable && (
          <ListRowStackNavigator
            title={labels.pushNotificationsText}
            stretchBorder
            testID={testIds.pushNotificationSettingsButton}
            onPress={() => navigateRequest(SceneProcedures.pushNotificationsListScene())}
          />
        )}
        {available.isAvoidOverdraftAvailable && (
          <ListRowStackNavigator
            title={labels.avoidOverdraft}
            stretchBorder
            onPress={() => navigateRequest(SceneProcedures.overdraftAgreementListScene())}
          />
        )}
        {available.isPSKInsuranceEnabled && (
          <ListRowStackNavigator
            title={labels.insurances}
            stretchBorder
            onPress={() => navigateRequest(SceneProcedures.pskInsuranceScene())}
          />
        )}
        {available.isBankshopFeatureFlagEnabled && (
          <ListRowStackNavigator
            title={labels.createAccount}
            stretchBorder
            onPress={() => navigateOverlayRequest(SceneProcedures.createAccountScene())}
          />
        )}
        {available.isBankIdSEEnbaled && (
          <ListRowStackNavigator
            title={labels.bankIdLink}
            stretchBorder
            onPress={() => navigateRequest(SceneProcedures.bankIdScene())}
          />
        )}
      </ScrollView>
    </SceneBackground>
  );
};

/** What the customer can sign up for or manage. */
export const ServicesScene = sceneConnect(Services, { sceneType: SceneType.SERVICES });
