import { useHasRole } from '~/api/queries/users/useHasRole';
import { Role } from '~/api/types/users';
import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { InvestmentOverview } from './InvestmentOverview';
import { InvestmentTeaser } from './InvestmentTeaser';

const InvestmentOverviewSceneContent = () => {
  useFocusAwareStatusBar(colorScheme.commonColors.investment.fg.theme);
  const { hasRole, isLoading, error } = useHasRole(Role.INVESTMENT_UNIVERSE);
  if (isLoading) {
    return null;
  }
  return hasRole ? <InvestmentOverview /> : <InvestmentTeaser error={error} />;
};

/** The tab with the customer's investments. */
export const InvestmentOverviewScene = sceneConnect(InvestmentOverviewSceneContent, {
  sceneType: SceneType.INVESTMENT_OVERVIEW,
});
