import { Country } from '~/api/types/Country';
import { SegmentType } from '~/api/types/SegmentType';
import { useIntl } from '~/content/formatting/useIntl';
import { useSegment } from '~/core/accountHolders/useSegment';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import {
  type MenuItemConfig,
  MenuType,
  TarnMenuItemType,
  ThirdPartyAppIntegration,
  ThirdPartyWebIntegration,
} from '../MenuItemConfig';
import { useProductAndServicesAvailable } from '../shared/useProductAndServicesAvailable';
import { useTotalEngagementAvailable } from './useTotalEngagementAvailable';

/** Tells which entries of the bank's menu are for this customer. */
export const useIsMenuItemShown = () => {
  const segment = useSegment();
  const { country } = useIntl();
  const hasPayments = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS);
  const hasPensionsInfo = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PENSIONS_INFO);
  const { productAndServicesEnabled } = useProductAndServicesAvailable();

  const isAvailable: Record<NonNullable<MenuItemConfig['tarnMenuType']>, boolean> = {
    [TarnMenuItemType.USER_PROFILE]: true,
    [TarnMenuItemType.USER_SETTINGS]: true,
    [TarnMenuItemType.PAYMENT_AGREEMENTS_OVERVIEW]: hasPayments,
    [TarnMenuItemType.EFAKTURA]: hasPayments && (country === Country.NO || country === Country.SE),
    [TarnMenuItemType.PAYMENT_CARDS_OVERVIEW]: useSitecoreFeatureFlag(
      SitecoreFeatureFlagName.PAYMENT_CARDS,
    ),
    [TarnMenuItemType.ARCHIVE]: useSitecoreFeatureFlag(SitecoreFeatureFlagName.ARCHIVE),
    [TarnMenuItemType.PRODUCTS_AND_SERVICES]: productAndServicesEnabled,
    [TarnMenuItemType.TOTALENGAGEMENT]: useTotalEngagementAvailable(),
    [ThirdPartyAppIntegration.E_BOKS]: useSitecoreFeatureFlag(SitecoreFeatureFlagName.E_BOKS),
    [ThirdPartyAppIntegration.VELTO_INVEST]: useSitecoreFeatureFlag(
      SitecoreFeatureFlagName.VELTO_INVEST,
    ),
    [ThirdPartyWebIntegration.PENSIONS_INFO]:
      hasPensionsInfo && country === Country.DK && segment === SegmentType.PRIVATE,
  };

  return (item: MenuItemConfig) => {
    if (item.segment && item.segment !== segment) {
      return false;
    }
    return (
      item.type === MenuType.EXTERNAL ||
      item.type === MenuType.IN_APP_LINK ||
      Boolean(item.tarnMenuType && isAvailable[item.tarnMenuType])
    );
  };
};
