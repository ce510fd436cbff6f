import type { ComponentProps } from 'react';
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

type ScreenItemType = Exclude<TarnMenuItemType, typeof TarnMenuItemType.USER_PROFILE>;
type RowProps = Pick<
  ComponentProps<typeof ListRowStackNavigator>,
  'titleIcon' | 'onPress' | 'testID'
>;

const useScreenRows = (): Record<ScreenItemType, RowProps> => {
  const navigation = useMenuNavigation();
  return {
    [TarnMenuItemType.PAYMENT_AGREEMENTS_OVERVIEW]: {
      titleIcon: 'payment',
      onPress: navigation.onPaymentOverviewPress,
      testID: testIds.paymentOverview,
    },
    [TarnMenuItemType.EFAKTURA]: {
      titleIcon: 'eFaktura',
      onPress: navigation.onEFakturaMenuPress,
    },
    [TarnMenuItemType.PAYMENT_CARDS_OVERVIEW]: {
      titleIcon: 'creditCard',
      onPress: navigation.onPaymentCardsOverviewPress,
    },
    [TarnMenuItemType.ARCHIVE]: {
      titleIcon: 'document',
      onPress: navigation.onArchiveNavigatorPress,
      testID: testIds.archive,
    },
    [TarnMenuItemType.PRODUCTS_AND_SERVICES]: {
      titleIcon: 'shop',
      onPress: navigation.onServicesNavigatorPress,
      testID: testIds.services,
    },
    [TarnMenuItemType.TOTALENGAGEMENT]: {
      titleIcon: 'tabel',
      onPress: navigation.onTotalEngagementNavigatorPress,
      testID: testIds.totalEngagement,
    },
    [TarnMenuItemType.USER_SETTINGS]: {
      titleIcon: 'gears',
      onPress: navigation.onUserSettingsNavigatorPress,
      testID: testIds.userSettings,
    },
  };
};

/** Nothing for screens that a bank's content names, and this version of the app doesn't know. */
const ScreenRow = ({ item }: Props) => {
  const rows: Partial<Record<string, RowProps>> = useScreenRows();
  const row = rows[item.tarnMenuType ?? ''];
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
