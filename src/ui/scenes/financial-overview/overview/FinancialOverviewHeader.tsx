import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { roundedNavBorderStyle } from '~/ui/components/headers/RoundeNavigationHeader';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  FINANCE_OVERVIEW_TABS_HEIGHT,
  FINANCE_OVERVIEW_TABS_RADIUS,
} from './FinancialOverviewTabs';

type Props = { tabs?: readonly string[]; children: ReactNode };

/** The frame of the screen: a band under the navigation header, which tabs can continue. */
export const FinancialOverviewHeader = ({ tabs = [], children }: Props) => {
  const bandHeight = NAVIGATION_BAR_HEIGHT + useSafeAreaInsets().top;
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const hasTabs = tabs.length >= 2;
  return (
    <View
      style={[
        styles.fill,
        {
          paddingTop: bandHeight,
          paddingBottom: tabBarSafeHeight,
          backgroundColor: colorScheme.mutedColors.mute1.bg.color,
        },
      ]}
      testID={SceneType.FINANCIAL_OVERVIEW}
    >
      <View style={[styles.fill, hasTabs && styles.underTabs]}>{children}</View>
      <View
        style={[
          styles.band,
          { height: bandHeight, backgroundColor: colorScheme.commonColors.financial.bg.color },
          !hasTabs && roundedNavBorderStyle,
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  underTabs: { paddingTop: FINANCE_OVERVIEW_TABS_HEIGHT - FINANCE_OVERVIEW_TABS_RADIUS },
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
});
