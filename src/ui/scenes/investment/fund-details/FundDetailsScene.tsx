import { useSecurityDetails } from '~/api/queries/investment/useSecurityDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import type { FundDetailsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { FundDetailsView } from './FundDetailsView';

const FundDetails = ({ route }: SceneProps<FundDetailsPayload>) => {
  const { securityCombinedKey, showSellButton = false } = route.params.payload;
  const { data, error, isLoading } = useSecurityDetails({ securityCombinedKey });
  const singleItemBuySupport = useSitecoreFeatureFlag(SitecoreFeatureFlagName.INVESTMENT_BUY_SELL);
  return (
    <HubSpokeContainer>
      <LoadView loading={isLoading}>
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {data && (
          <FundDetailsView
            securityDetails={data}
            singleItemBuySupport={singleItemBuySupport}
            showSellButton={showSellButton}
          />
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** A fund of a Swedish bank. */
export const FundDetailsScene = sceneConnect(FundDetails, { sceneType: SceneType.FUND_DETAILS });
