import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { SearchHeader } from '~/ui/components/search/SearchHeader';
import { useSearchProps } from '~/ui/components/search/useSearchProps';
import { CapsuleScrollContent } from '~/ui/components/tabs/CapsuleScrollContent';
import { TabScrollScreen } from '~/ui/components/tabs/TabScrollScreen';
import { useCapsuleScrollProps } from '~/ui/components/tabs/useCapsuleScrollProps';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  INVESTMENT_SCROLL_TABS_HEIGHT,
  INVESTMENT_SCROLL_TABS_RADIUS,
  InvestmentScrollTabs,
} from '~/ui/scenes/investment/shared/InvestmentScrollTabs';
import type { CustodyPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { CustodySecurityOrders } from './CustodySecurityOrders';
import { DepositWithdrawalEntry } from './DepositWithdrawalEntry';
import { CustodySecurities } from './securities/CustodySecurities';
import { CustodySecurityTransactions } from './transactions/CustodySecurityTransactions';

const Tab = { SECURITIES: 0, ORDERS: 1, TRANSACTIONS: 2 } as const;

const placeholderIds = {
  [Tab.SECURITIES]: 'searchInputPlaceholder',
  [Tab.TRANSACTIONS]: 'searchTransactionPlaceholder',
} as const;
type PlaceholderId = (typeof placeholderIds)[keyof typeof placeholderIds];

const getSearchPlaceholderLabel = (
  labels: Readonly<Record<PlaceholderId, string>>,
  activeIndex: number,
) => {
  const id = (placeholderIds as Partial<Record<number, PlaceholderId>>)[activeIndex];
  return id ? labels[id] : '';
};

const HeaderBand = ({ isSelecting }: { isSelecting: boolean }) => {
  const { top } = useSafeAreaInsets();
  const { commonColors, actionColors } = colorScheme;
  const colors = [commonColors.investment.bg.variation2, actionColors.action.bg.variation2];
  const selection = useSharedValue(0);
  useEffect(() => {
    selection.set(withTiming(isSelecting ? 1 : 0, { duration: 200 }));
  }, [selection, isSelecting]);
  const color = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(selection.get(), [0, 1], colors),
  }));
  return (
    <Animated.View
      style={[
        styles.band,
        { height: NAVIGATION_BAR_HEIGHT + top + INVESTMENT_SCROLL_TABS_HEIGHT },
        color,
      ]}
    />
  );
};

/** A custody account: what it holds, its orders, and what has happened in it. */
export const CustodyView = ({ custodyAccount, showsOrders = false }: CustodyPayload) => {
  const { custodyAccountCombinedKey, accountName } = custodyAccount;
  const { labels } = useLabelProvider<
    'tabSecurities' | 'tabOrders' | 'tabTransactions' | PlaceholderId
  >();
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const buySellEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.INVESTMENT_BUY_SELL);
  const [selectedFunds, setSelectedFunds] = useState<readonly string[]>([]);
  const firstTab = showsOrders ? Tab.ORDERS : Tab.SECURITIES;
  const [tabProps, contentProps, activeIndex] = useCapsuleScrollProps(firstTab);
  const [searchedTab, setSearchedTab] = useState<number>(firstTab);
  const searchProps = useSearchProps({
    inputPositionBelowHeader: true,
    toggleSearchEnabled: true,
    enabledSearchFeature: searchedTab !== Tab.ORDERS,
  });
  const { active: isSearching, searchQuery } = searchProps;
  const isSelecting = selectedFunds.length > 0;
  const isFree = !isSelecting && !isSearching;
  const barHeight = NAVIGATION_BAR_HEIGHT + top;
  const { fg } = colorScheme.commonColors.investment;

  return (
    <View style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <HeaderBand isSelecting={isSelecting} />
      <View style={[styles.tabs, { top: barHeight }]}>
        <InvestmentScrollTabs
          {...tabProps}
          onTabPress={(index) => {
            setSearchedTab(index);
            tabProps.onTabPress(index);
          }}
          tabs={[labels.tabSecurities, labels.tabOrders, labels.tabTransactions]}
          width={width}
          active={isFree}
        />
      </View>
      <View style={styles.search}>
        <SearchHeader
          {...searchProps}
          searchInputPlaceholder={getSearchPlaceholderLabel(labels, activeIndex)}
          color={fg.color}
          withRoundedCorners
        />
      </View>
      <CapsuleScrollContent
        {...contentProps}
        onChangeIndex={(index) => {
          setSearchedTab(index);
          contentProps.onChangeIndex(index);
        }}
        width={width}
        scrollEnabled={isFree}
        style={{
          flex: 1,
          marginTop: barHeight + INVESTMENT_SCROLL_TABS_HEIGHT - INVESTMENT_SCROLL_TABS_RADIUS,
        }}
      >
        <TabScrollScreen>
          <CustodySecurities
            custodyAccount={custodyAccount}
            selectedFunds={selectedFunds}
            setSelectedFunds={setSelectedFunds}
            searchQuery={searchQuery}
            buySellEnabled={buySellEnabled}
          />
        </TabScrollScreen>
        <TabScrollScreen>
          <CustodySecurityOrders custodyAccountCombinedKey={custodyAccountCombinedKey} />
        </TabScrollScreen>
        <TabScrollScreen>
          <CustodySecurityTransactions
            custodyAccountCombinedKey={custodyAccountCombinedKey}
            custodyAccountName={accountName}
            searchQuery={searchQuery}
            searchActive={isSearching && activeIndex === Tab.TRANSACTIONS}
          />
        </TabScrollScreen>
      </CapsuleScrollContent>
      <DepositWithdrawalEntry show={!isSelecting} custodyAccount={custodyAccount} />
    </View>
  );
};

/** Over the lists, which come after it. */
const inHeader = { position: 'absolute', zIndex: 1, left: 0, right: 0 } as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  band: {
    ...inHeader,
    top: 0,
    borderBottomLeftRadius: INVESTMENT_SCROLL_TABS_RADIUS,
    borderBottomRightRadius: INVESTMENT_SCROLL_TABS_RADIUS,
  },
  search: { ...inHeader, top: 0, pointerEvents: 'box-none' },
  tabs: { ...inHeader, height: INVESTMENT_SCROLL_TABS_HEIGHT },
});
