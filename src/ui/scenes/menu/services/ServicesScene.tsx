import { ScrollView } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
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
