import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { companySelectorSelector } from '~/app/accountHolders/companySelectorReducer';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { MutedSceneProcedures } from '~/ui/navigation5/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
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
