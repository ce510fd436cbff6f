import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CapsuleScrollTabs } from '~/ui/components/tabs/CapsuleScrollTabs';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const FINANCE_OVERVIEW_TABS_HEIGHT = 54;
export const FINANCE_OVERVIEW_TABS_RADIUS = 30;

type Props = Omit<
  ComponentProps<typeof CapsuleScrollTabs>,
  'contentWidth' | 'color' | 'activeColor' | 'tabBackgroundColor' | 'contentContainerStyle'
> & { width: number };

/** Continues the header downwards, with a tab for each page. */
export const FinancialOverviewTabs = ({ width, ...tabProps }: Props) => {
  const { fg, bg } = colorScheme.commonColors.financial;
  return (
    <View style={[styles.strip, { backgroundColor: bg.color }]} testID="topHeaderWithTabSelection">
      <CapsuleScrollTabs
        {...tabProps}
        contentWidth={width}
        color={fg.color}
        activeColor={fg.color}
        tabBackgroundColor={bg.variation2}
        contentContainerStyle={styles.tabs}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: FINANCE_OVERVIEW_TABS_HEIGHT,
    borderBottomStartRadius: FINANCE_OVERVIEW_TABS_RADIUS,
    borderBottomEndRadius: FINANCE_OVERVIEW_TABS_RADIUS,
    justifyContent: 'center',
  },
  tabs: { alignItems: 'center' },
});
