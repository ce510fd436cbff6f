import type { FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { LoadView } from '~/ui/components/loading/LoadView';
import { PullRefreshSceneOverlay } from '~/ui/components/scroll/PullRefreshSceneOverlay';
import { usePullToRefreshProps } from '~/ui/components/scroll/usePullToRefreshProps';
import { AccountActivityList } from '~/ui/views/account-activity/AccountActivityList';
import { AccountViewContainer } from '~/ui/views/account-activity/AccountViewContainer';
import {
  AccountViewListItemSeparator,
  AccountViewListItemSeparatorBulkSelector,
} from '~/ui/views/account-activity/AccountViewListItemSeparator';
import { AccountViewListScrollFooter } from '~/ui/views/account-activity/AccountViewListScrollHeader';
import type { ActivityEntry } from '~/ui/views/account-activity/flattenSections';
import { useAccountTransactionScrollAnimation } from '~/ui/views/account-activity/useAccountTransactionLayout';
import {
  calculateAnimatedTranslateY,
  SEARCH_HEADER_HEIGHT,
} from '../shared/account-header/accountHeaderMotion';
import { AccountListHeader } from './AccountListHeader';
import { AccountTopBar } from './AccountTopBar';
import type { AccountViewProps } from './AccountViewProps';
import { TransactionBulkSelectionFooter } from './bulk-selection/TransactionBulkSelectionFooter';
import { useRefreshAccountAndTransactionsHandler } from './data/useRefreshAccountAndTransactionsHandler';
import { AccountTarnHeader } from './header/AccountTarnHeader';
import { FuturePaymentScrollBehindIllusionLayer } from './header/FuturePaymentScrollBehindIllusionLayer';
import { ACTIVE_SEARCH_DATE_YEAR_HEIGHT } from './search/SearchDateWheel';

type Props = AccountViewProps & { list: Ref<FlashListRef<ActivityEntry>>; testID?: string };

/** The account's screen: a list that moves everything around it. */
export const AccountView = ({ list, testID, ...viewProps }: Props) => {
  const { account, activity, colorPairBrandVariation, layout, renderItem } = viewProps;
  const { data, search, bulkSelector } = activity;
  const { active: isSearching, activeSearchAnimatedValue } = search.searchInputProps;
  const { transactionBulkSelectorActive } = bulkSelector;

  const { animatedScrollPositionY, onScrollEvent } = useAccountTransactionScrollAnimation();
  const animatedTranslateY = useDerivedValue(() =>
    calculateAnimatedTranslateY(activeSearchAnimatedValue.get(), animatedScrollPositionY.get()),
  );
  const { onRefreshHandler, isRefreshing } = useRefreshAccountAndTransactionsHandler(account);
  const pullToRefreshProps = usePullToRefreshProps(onRefreshHandler, isRefreshing, {
    enabled: !isSearching,
  });

  const listPaddingTop = activity.hasFutureToggle
    ? layout.sectionListPaddingTop
    : layout.sectionListPaddingTop - 20;
  return (
    <View style={styles.screen}>
      {/* Who listens hears the account before its list. */}
      <View style={styles.top}>
        <AccountTarnHeader {...viewProps} animatedTranslateY={animatedTranslateY} />
        <AccountTopBar {...viewProps} testID={testID} />
        {!isSearching && (
          <PullRefreshSceneOverlay
            refreshing={isRefreshing}
            scrollValue={animatedScrollPositionY}
            spinnerThemeType={colorPairBrandVariation.fg.theme}
          />
        )}
      </View>
      <AccountViewContainer
        headerHeight={layout.headerHeight}
        scenePaddingBottom={layout.scenePaddingBottom}
      >
        <FuturePaymentScrollBehindIllusionLayer
          headerHeightExtended={layout.headerHeightExtended}
          listScrollHeaderTopHeight={layout.listScrollHeaderTopHeight}
          numberOfFuturePaymentItems={data.numberOfFuturePaymentItems}
          animatedScrollY={animatedTranslateY}
          showFuturePayments={data.showFuturePayments}
        />
        <LoadView
          loading={data.isLoadingTransactions && !isSearching}
          spinnerContainerStyle={[styles.spinner, { paddingTop: listPaddingTop + 60 }]}
        >
          <View style={[styles.screen, isSearching && styles.belowSearch]}>
            <AccountActivityList
              ref={list}
              accountListSections={data.accountListSections}
              hasSectionHeaders={!isSearching && !activity.isLoanAccount}
              separator={
                transactionBulkSelectorActive
                  ? AccountViewListItemSeparatorBulkSelector
                  : AccountViewListItemSeparator
              }
              renderItem={renderItem}
              onScroll={onScrollEvent}
              onEndReached={data.fetchNextPage}
              contentContainerStyle={
                isSearching
                  ? { paddingTop: ACTIVE_SEARCH_DATE_YEAR_HEIGHT, paddingBottom: 200 }
                  : { paddingTop: listPaddingTop }
              }
              ListHeaderComponent={<AccountListHeader activity={activity} layout={layout} />}
              ListFooterComponent={
                <AccountViewListScrollFooter
                  isFetching={
                    data.isFetchingNextPage || (isSearching && data.isLoadingTransactions)
                  }
                />
              }
              {...pullToRefreshProps}
            />
          </View>
        </LoadView>
      </AccountViewContainer>
      <TransactionBulkSelectionFooter {...bulkSelector} active={transactionBulkSelectorActive} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  top: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  spinner: { justifyContent: 'flex-start' },
  belowSearch: { transform: [{ translateY: SEARCH_HEADER_HEIGHT }] },
});
