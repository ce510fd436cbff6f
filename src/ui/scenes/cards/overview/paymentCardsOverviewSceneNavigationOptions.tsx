import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderIconButton } from '~/ui/components/headers/HeaderIconButton';

const OrderCardButton = () => {
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.ORDER_CARD);
  const { navigateOverlayRequest } = useAppNavigation();
  const canOrder = useSitecoreFeatureFlag(SitecoreFeatureFlagName.ORDER_CARD);
  return canOrder ? (
    <HeaderIconButton
      icon="plus"
      accessibilityLabel={labels.sceneTitle}
      onPress={() => navigateOverlayRequest(SceneProcedures.orderCardScene())}
    />
  ) : null;
};

export const paymentCardsOverviewSceneNavigationOptions: SceneNavigationOptions = {
  headerRight: () => <OrderCardButton />,
};
