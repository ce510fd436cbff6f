import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useNotificationsCountForSelectedAgreements } from '~/core/accountHolders/useNotificationsCountForSelectedAgreements';
import { useShowNotification } from '~/core/extensions/extensionsReducer';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { getCurrentStackRoute } from '~/core/navigation/navigationRef';
import {
  initialTabStackRoutes,
  type MainTabRouteName,
  N5MainTabNavigationRoutes,
  TabIconOptions,
  tabBarIconConfig,
} from '~/core/navigation/routeNames';
import { defaultSceneConfigN5, mutedColorTheme } from '~/core/navigation/sceneColorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { TabBarBackground } from '~/ui/components/tab-bar/TabBarBackground';
import { calculateTabWidth, useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme, getThemeColor } from '~/ui/components/theme/colorScheme';
import { useInitialTabStackRoutes, useTabBarIconConfig } from '~/ui/navigation5/navigatorAccessors';
import { TabBarButton } from './TabBarButton';
import { useTabLabel } from './tabLabels';

const {
  N5_ACCESSIBILITY_QUICK_ACCESS_TAB,
  N5_ACTION_CENTER_TAB,
  N5_EXTENSION_TAB,
  N5_INVESTMENT_OVERVIEW,
} = N5MainTabNavigationRoutes;

/** The row of tabs, in the colours of the scene that is shown. */
export const N5TabBarContainerDashboard = ({
  state,
  descriptors,
  navigation,
}: BottomTabBarProps) => {
  const dispatch = useDispatch();
  const measures = useDashboardTabBarProps();
  const initialRoutes = useInitialTabStackRoutes(initialTabStackRoutes);
  const icons: Partial<typeof tabBarIconConfig> = useTabBarIconConfig(tabBarIconConfig);
  const getLabel = useTabLabel();
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const areLabelsShown = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TAB_NAVIGATION_LABELS);
  const { numberOfTotalNotifications } = useNotificationsCountForSelectedAgreements().data;
  const hasExtensionNotification = useShowNotification();

  const currentScene = getCurrentStackRoute(state, initialRoutes);
  const { tabBarTheme } =
    (currentScene && defaultSceneConfigN5[currentScene]?.sceneColorConfig) || mutedColorTheme;
  const { bg, fg } = getThemeColor(tabBarTheme);

  const press = (route: (typeof state.routes)[number], isFocused: boolean) => {
    const event = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    if (route.name === N5_ACCESSIBILITY_QUICK_ACCESS_TAB) {
      dispatch(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene()));
    } else if (!isFocused && !event.defaultPrevented) {
      navigation.navigate(route.name);
    }
  };

  const hasNotification = (routeName: string) =>
    (routeName === N5_ACTION_CENTER_TAB && numberOfTotalNotifications !== 0) ||
    (routeName === N5_EXTENSION_TAB && hasExtensionNotification);

  return (
    <TabBarBackground
      color={bg}
      dashboardActive={currentScene === SceneType.HOME}
      dashboardTabBarProps={measures}
    >
      <View style={styles.row}>
        {state.routes.map((route, index) => {
          const isFocused = state.index === index;
          return (
            <TabBarButton
              key={route.key}
              accessible={!(isScreenReaderEnabled && route.name === N5_INVESTMENT_OVERVIEW)}
              accessibilityLabel={descriptors[route.key]?.options.tabBarAccessibilityLabel}
              testID={route.name}
              onPress={() => press(route, isFocused)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              height={measures.tabBarSafeHeight}
              iconName={icons[route.name as MainTabRouteName] ?? TabIconOptions.UNDETERMINED}
              tabBarTheme={tabBarTheme}
              focused={isFocused}
              backgroundColor={bg}
              color={fg}
              notificationColor={colorScheme.commonColors.notification.bg.color}
              showNotification={hasNotification(route.name)}
              label={getLabel(route.name)}
              tabNavigationLabelsEnabled={areLabelsShown}
              tabBarRowHeight={measures.tabBarRowHeight}
              tabBarIconOffset={measures.tabBarIconOffset}
              width={calculateTabWidth(state.routes.length)}
            />
          );
        })}
      </View>
    </TabBarBackground>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
