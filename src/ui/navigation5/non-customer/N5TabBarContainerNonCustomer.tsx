import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import {
  type NonCustomerTabRouteName,
  nonCustomerTabBarIconConfig,
} from '~/core/navigation/routeNames';
import { mutedColorTheme } from '~/core/navigation/sceneColorConfigs';
import { TabBarBackground } from '~/ui/components/tab-bar/TabBarBackground';
import { calculateTabWidth, useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { getThemeColor } from '~/ui/components/theme/colorScheme';
import { TabBarButton } from '~/ui/navigation5/tabs/TabBarButton';
import { useNonCustomerTabLabel } from '~/ui/navigation5/tabs/tabLabels';

export const N5TabBarContainerNonCustomer = ({
  state,
  descriptors,
  navigation,
}: BottomTabBarProps) => {
  const measures = useDashboardTabBarProps();
  const areLabelsShown = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TAB_NAVIGATION_LABELS);
  const getLabel = useNonCustomerTabLabel();
  const { bg, fg } = getThemeColor(mutedColorTheme.tabBarTheme);

  const press = (route: (typeof state.routes)[number], isFocused: boolean) => {
    const event = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    if (!isFocused && !event.defaultPrevented) {
      navigation.navigate(route.name);
    }
  };

  return (
    <View
      pointerEvents="box-none"
      style={[styles.bar, { height: measures.tabBarOuterContainerHeight }]}
    >
      <TabBarBackground color={bg} dashboardActive={false} dashboardTabBarProps={measures}>
        <View style={styles.row}>
          {state.routes.map((route, index) => (
            <TabBarButton
              key={route.key}
              accessibilityLabel={descriptors[route.key]?.options.tabBarAccessibilityLabel}
              testID={route.name}
              onPress={() => press(route, state.index === index)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              iconName={nonCustomerTabBarIconConfig[route.name as NonCustomerTabRouteName]}
              tabBarTheme={mutedColorTheme.tabBarTheme}
              focused={state.index === index}
              backgroundColor={bg}
              color={fg}
              notificationColor={fg}
              label={getLabel(route.name)}
              tabNavigationLabelsEnabled={areLabelsShown}
              tabBarRowHeight={measures.tabBarRowHeight}
              tabBarIconOffset={measures.tabBarIconOffset}
              width={calculateTabWidth(state.routes.length)}
            />
          ))}
        </View>
      </TabBarBackground>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  row: { flexDirection: 'row' },
});
