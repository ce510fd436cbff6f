import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useShowTabExtension } from '~/core/extensions/useNavigationExtension';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import {
  type MainTabRouteName,
  N5MainTabNavigationRoutes,
  tabBarAccessibilityLabelConfig,
  tabStackRoutesCollection,
} from '~/core/navigation/routeNames';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { useAreaInitialConfig } from '~/ui/navigation5/navigatorAccessors';
import { coveredScreenProps } from '~/ui/navigation5/stacks/coveredScreen';
import { initialTabStackNavigators } from '~/ui/navigation5/stacks/mainTabStacks';
import { TabBarView } from './TabBarView';

const Tab = createBottomTabNavigator();

/** The main tabs that the bank and the customer's phone call for. */
export const useGetAvailableTabRoutes = (): MainTabRouteName[] => {
  const isShown: Partial<Record<MainTabRouteName, boolean>> = {
    N5InvestmentOverview: useSitecoreFeatureFlag(SitecoreFeatureFlagName.INVESTMENT_UNIVERSE),
    N5FinancialOverviewTab: useSitecoreFeatureFlag(SitecoreFeatureFlagName.FINANCIAL_OVERVIEW),
    N5ActionCenterTab: useSitecoreFeatureFlag(SitecoreFeatureFlagName.ACTION_CENTER),
    N5ExtensionTab: useShowTabExtension(),
    N5AccessibilityQuickAccessTab: useScreenReaderStatus().isScreenReaderEnabled,
  };
  return tabStackRoutesCollection.filter((route) => isShown[route] ?? true);
};

export const N5MainTabNavigation = () => {
  const routes = useGetAvailableTabRoutes();
  const { initialRouteName } = useAreaInitialConfig(N5MainTabNavigationRoutes.N5_HOME_TAB);
  const generalLabels: Readonly<Record<string, string | undefined>> =
    useLabelProvider().generalLabels;
  return (
    <Tab.Navigator
      {...coveredScreenProps}
      initialRouteName={initialRouteName}
      tabBar={(props) => <TabBarView {...props} />}
      screenOptions={{ headerShown: false }}
    >
      {routes.map((route) => (
        <Tab.Screen
          key={route}
          name={route}
          component={initialTabStackNavigators[route]}
          options={{
            tabBarAccessibilityLabel: generalLabels[tabBarAccessibilityLabelConfig[route]],
          }}
        />
      ))}
    </Tab.Navigator>
  );
};
