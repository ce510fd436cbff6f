import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { ExternalLinkRow } from '../link-lists/ExternalLinkRow';
import {
  isExternalMenu,
  type MenuItemConfig,
  MenuType,
  TarnMenuItemType,
  ThirdPartyAppIntegration,
  ThirdPartyWebIntegration,
} from '../MenuItemConfig';
import { ListRowThirdPartyApp } from '../partner-rows/ListRowThirdPartyApp';
import { ListRowThirdPartyWeb } from '../partner-rows/ListRowThirdPartyWeb';
import { useMenuNavigation } from './useMenuNavigation';
import { useUserProfileSubtitle } from './useUserProfileSubtitle';

const testIds = obtainFunctionalTestElements(SceneType.MENU);

type Props = { item: MenuItemConfig };

const ExternalContentRow = ({ item }: Props) => {
  const { onExternalMenuPress } = useMenuNavigation();
  if (!isExternalMenu(item)) {
    return <ExternalLinkRow item={item} />;
  }
  const { title, items } = item;
  return (
    <ListRowStackNavigator
      title={title}
      stretchBorder
      onPress={() => onExternalMenuPress({ headerTitle: title, menuItems: items })}
    />
  );
};

const UserProfileRow = ({ item }: Props) => (
  <ListRowStackNavigator
    title={item.title}
    subtitle={useUserProfileSubtitle()}
    titleIcon="profile"
    stretchBorder
    onPress={useMenuNavigation().onUserProfileNavigatorPress}
  />
);

const useScreenRow = ({ tarnMenuType }: MenuItemConfig) => {
  const navigation = useMenuNavigation();
  switch (tarnMenuType) {
    case TarnMenuItemType.PAYMENT_AGREEMENTS_OVERVIEW:
      return {
        titleIcon: 'payment',
        onPress: navigation.onPaymentOverviewPress,
        testID: testIds.paymentOverview,
      } as const;
    case TarnMenuItemType.EFAKTURA:
      return { titleIcon: 'eFaktura', onPress: navigation.onEFakturaMenuPress } as const;
    case TarnMenuItemType.PAYMENT_CARDS_OVERVIEW:
      return { titleIcon: 'creditCard', onPress: navigation.onPaymentCardsOverviewPress } as const;
    case TarnMenuItemType.ARCHIVE:
      return {
        titleIcon: 'document',
        onPress: navigation.onArchiveNavigatorPress,
        testID: testIds.archive,
      } as const;
    case TarnMenuItemType.PRODUCTS_AND_SERVICES:
      return {
        titleIcon: 'shop',
        onPress: navigation.onServicesNavigatorPress,
        testID: testIds.services,
      } as const;
    case TarnMenuItemType.TOTALENGAGEMENT:
      return {
        titleIcon: 'tabel',
        onPress: navigation.onTotalEngagementNavigatorPress,
        testID: testIds.totalEngagement,
      } as const;
    case TarnMenuItemType.USER_SETTINGS:
      return {
        titleIcon: 'gears',
        onPress: navigation.onUserSettingsNavigatorPress,
        testID: testIds.userSettings,
      } as const;
    default:
      return undefined;
  }
};

const ScreenRow = ({ item }: Props) => {
  const row = useScreenRow(item);
  return row ? <ListRowStackNavigator {...row} title={item.title} stretchBorder /> : null;
};

/** An entry of the bank's menu. */
export const MenuRow = ({ item }: Props) => {
  if (item.type === MenuType.EXTERNAL || item.type === MenuType.IN_APP_LINK) {
    return <ExternalContentRow item={item} />;
  }
  switch (item.tarnMenuType) {
    case TarnMenuItemType.USER_PROFILE:
      return <UserProfileRow item={item} />;
    case ThirdPartyAppIntegration.E_BOKS:
    case ThirdPartyAppIntegration.VELTO_INVEST:
      return <ListRowThirdPartyApp item={item} />;
    case ThirdPartyWebIntegration.PENSIONS_INFO:
      return <ListRowThirdPartyWeb item={item} />;
    default:
      return <ScreenRow item={item} />;
  }
};
