import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useNavigationExtension } from '~/core/extensions/useNavigationExtension';
import {
  N5MainTabNavigationRoutes,
  N5NonCustomerTabNavigationRoutes,
} from '~/core/navigation/routeNames';

const mainLabelKeys: Readonly<Record<string, string | undefined>> = {
  [N5MainTabNavigationRoutes.N5_HOME_TAB]: 'navigationHomeTab',
  [N5MainTabNavigationRoutes.N5_FINANCIAL_OVERVIEW_TAB]: 'navigationFinancialOverviewTab',
  [N5MainTabNavigationRoutes.N5_ACTION_CENTER_TAB]: 'navigationActionCenterTab',
  [N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW]: 'navigationInvestmentOverview',
  [N5MainTabNavigationRoutes.N5_MENU_TAB]: 'navigationMenuTab',
  [N5MainTabNavigationRoutes.N5_ACCESSIBILITY_QUICK_ACCESS_TAB]:
    'navigationAccessibilityQuickAccessTab',
};

const nonCustomerLabelKeys: Readonly<Record<string, string | undefined>> = {
  [N5NonCustomerTabNavigationRoutes.N5_HOME_TAB]: 'navigationHomeTab',
  [N5NonCustomerTabNavigationRoutes.N5_SETTINGS_TAB]: 'navigationMenuTab',
};

const useLabelsByRoute = (keys: Readonly<Record<string, string | undefined>>) => {
  const generalLabels: Readonly<Record<string, string | undefined>> =
    useLabelProvider().generalLabels;
  return (routeName: string) => {
    const key = keys[routeName];
    return (key && generalLabels[key]) || '';
  };
};

/** Gives the text under each main tab. */
export const useTabLabel = () => {
  const getLabel = useLabelsByRoute(mainLabelKeys);
  const extensionTab = useNavigationExtension()?.mainNavigation.N5ExtensionTab;
  return (routeName: string) =>
    routeName === N5MainTabNavigationRoutes.N5_EXTENSION_TAB
      ? (extensionTab?.tabLabel ?? '')
      : getLabel(routeName);
};

export const useNonCustomerTabLabel = () => useLabelsByRoute(nonCustomerLabelKeys);
