import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { OrderHeading } from './OrderHeading';

const FinancialOverviewSettingsSceneContent = () => {
  const { labels } = useLabelProvider<'sceneTitle' | 'agreementsTitle'>();
  const accountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  const { navigateRequest } = useAppNavigation();
  return (
    <SceneBackground navHeaderTop>
      <OrderHeading
        title={labels.agreementsTitle}
        editLabel={labels.sceneTitle}
        onEditPress={() => navigateRequest(MutedSceneProcedures.sortSelfServiceAgreementsScene())}
      />
      <ScrollView>
        {accountHolders.map(({ selfServiceAgreement, name }) => (
          <ListRowStackNavigator
            key={selfServiceAgreement}
            title={name}
            onPress={() =>
              navigateRequest(SceneProcedures.accountOrderOverviewScene({ selfServiceAgreement }))
            }
          />
        ))}
      </ScrollView>
    </SceneBackground>
  );
};

/** The order of the customer's agreements in the overview, and the way to that of their accounts. */
export const FinancialOverviewSettingsScene = sceneConnect(FinancialOverviewSettingsSceneContent, {
  sceneType: SceneType.FINANCIAL_OVERVIEW_SETTINGS,
});
