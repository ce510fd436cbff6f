import { ScrollView } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ShouldRenderSitecoreFeature } from '~/core/featureFlags/ShouldRenderSitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { menuListStyle } from '../menuListStyle';
import { DataLoaderType, type TotalEngagementDataPayload } from './DataLoaderType';

const links = [
  {
    labelKey: 'linkToOtherInsurancePoliciesData',
    dataLoaderType: DataLoaderType.INSURANCE_POLICIE,
    feature: SitecoreFeatureFlagName.DATA_LOADER_OTHER_INSURANCE,
  },
  {
    labelKey: 'linkToLifeInsurancePoliciesData',
    dataLoaderType: DataLoaderType.LIFE_INSURANCE,
    feature: SitecoreFeatureFlagName.DATA_LOADER_LIFE_INSURANCE,
  },
  {
    labelKey: 'linkToCardsData',
    dataLoaderType: DataLoaderType.CARD,
    feature: SitecoreFeatureFlagName.DATA_LOADER_CARD,
  },
  {
    labelKey: 'linkToSecuritiesData',
    dataLoaderType: DataLoaderType.SECURITY,
    feature: SitecoreFeatureFlagName.DATA_LOADER_SECURITIES,
  },
  {
    labelKey: 'linkToLoansData',
    dataLoaderType: DataLoaderType.LOAN,
    feature: SitecoreFeatureFlagName.DATA_LOADER_LOAN,
  },
  {
    labelKey: 'lintToMortgageLoansData',
    dataLoaderType: DataLoaderType.MORTGAGE,
    feature: SitecoreFeatureFlagName.DATA_LOADER_MORTGAGE,
  },
] as const;

const TotalEngagementView = () => {
  const { labels } = useLabelProvider<(typeof links)[number]['labelKey']>();
  const { navigateRequest } = useAppNavigation();
  const open = (payload: TotalEngagementDataPayload) =>
    navigateRequest(SceneProcedures.totalEngagementDataScene(payload));
  return (
    <SceneBackground navHeaderTop navTabBottom testID={SceneType.TOTAL_ENGAGEMENT}>
      <ScrollView contentContainerStyle={menuListStyle}>
        {links.map(({ labelKey, dataLoaderType, feature }) => (
          <ShouldRenderSitecoreFeature key={dataLoaderType} feature={feature}>
            <ListRowStackNavigator
              title={labels[labelKey]}
              stretchBorder
              onPress={() => open({ sceneTitle: labels[labelKey], dataLoaderType })}
            />
          </ShouldRenderSitecoreFeature>
        ))}
      </ScrollView>
    </SceneBackground>
  );
};

/** The kinds of engagement elsewhere that the bank can tell the customer about. */
export const TotalEngagement = sceneConnect(TotalEngagementView, {
  sceneType: SceneType.TOTAL_ENGAGEMENT,
});
