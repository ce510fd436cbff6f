import { Country } from '~/api/types/Country';
import { type SecuritySearchResult, SecurityType } from '~/api/types/securities';
import { useIntl } from '~/content/formatting/useIntl';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { SecurityDetailsPayload } from './investmentPayloads';

/** What the details of a security are opened with: the row that was pressed shows at once. */
export const toSecurityDetailsPayload = ({
  securityCombinedKey,
  securityName,
  isin,
  isFavourite,
  price,
  changeToday,
}: Pick<
  SecuritySearchResult,
  'securityCombinedKey' | 'securityName' | 'isin' | 'isFavourite' | 'price' | 'changeToday'
>): SecurityDetailsPayload => ({
  securityCombinedKey,
  securityName,
  isin,
  isFavourite,
  latestPrice: price,
  deltaPercentage: changeToday?.percentage,
});

/** Opens a security. Swedish banks trade funds in a way of their own, from other details. */
export const useSecurityDetailNavigation = () => {
  const { country } = useIntl();
  const { navigateRequest } = useAppNavigation();
  return (security: SecuritySearchResult) => {
    const { securityType, securityCombinedKey } = security;
    navigateRequest(
      securityType === SecurityType.FUND && country === Country.SE
        ? MutedSceneProcedures.fundDetailsScene({ securityCombinedKey })
        : SceneProcedures.securityDetailsScene(toSecurityDetailsPayload(security)),
    );
  };
};
