/*
 * Shows the dashboard with a fixed list of modules and a see-through tab bar laid over its bottom
 * edge. Two independent flags drive it: one marks the dashboard as active in the tab bar
 * background and is flipped by the Toggle button, the other reports a simulated refresh.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sleep } from '~/base/helpers/sleep';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TabBarBackground } from '~/ui/components/tab-bar/TabBarBackground';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Dashboard } from '~/ui/scenes/home/dashboard/Dashboard';
import { moduleAccountsConfig } from '~/ui/scenes/home/modules/accounts/moduleAccounts';
import { modulePDS2Config } from '~/ui/scenes/home/modules/psd2-nav/modulePSD2';
import { moduleTestConfig } from '~/ui/scenes/home/modules/test/moduleTest';
import { moduleTest2Config } from '~/ui/scenes/home/modules/test/moduleTest2';

/**
 * moduleTestConfig stands here twice, as the second and the last entry, so an entry can't be
 * identified by its config object alone.
 */
const modules = [
  moduleAccountsConfig,
  moduleTestConfig,
  modulePDS2Config,
  moduleTest2Config,
  moduleTestConfig,
];

export const UICatalogDashboardV2 = () => {
  // Affects only the tab bar background; the Dashboard is not given this flag.
  const [isDashboardActive, setIsDashboardActive] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const dashboardTabBarProps = useDashboardTabBarProps();
  const { bg } = colorScheme.commonColors.prime;
  // No data is fetched. The flag stays true until sleep(4000) resolves, which leaves time to look
  // at the refreshing state.
  const refresh = async () => {
    setIsRefreshing(true);
    await sleep(4000);
    setIsRefreshing(false);
  };
  return (
    <View style={[styles.page, { backgroundColor: bg.color }]}>
      <Dashboard modules={modules} refreshing={isRefreshing} onRefresh={refresh} />
      <View style={styles.tabBar}>
        <TabBarBackground
          color={bg.variation1}
          dashboardActive={isDashboardActive}
          dashboardTabBarProps={dashboardTabBarProps}
        >
          <ButtonShy
            title="Toggle"
            color={colorScheme.staticColors.white.color}
            onPress={() => setIsDashboardActive(!isDashboardActive)}
            style={styles.toggle}
          />
        </TabBarBackground>
      </View>
    </View>
  );
};

/**
 * The bar is positioned absolutely and so takes no space from the dashboard. Its 0.3 opacity also
 * applies to the Toggle button inside it. With 'box-none' the wrapper itself takes no touches, so
 * they can reach the dashboard beneath, while its children can still be pressed.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  tabBar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    opacity: 0.3,
    pointerEvents: 'box-none',
  },
  toggle: { alignSelf: 'flex-start' },
});
