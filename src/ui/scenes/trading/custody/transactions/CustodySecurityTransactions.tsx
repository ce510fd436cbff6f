import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInfiniteTarnAppCustodyTransactions } from '~/api/queries/custody/useInfiniteTarnAppCustodyTransactions';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { LoadView } from '~/ui/components/loading/LoadView';
import { EmptyListPlaceholderSubtle } from '~/ui/components/placeholders/EmptyListPlaceholderSubtle';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Ruler } from '~/ui/components/scene/Ruler';
import { List } from '~/ui/components/scroll/List';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { INVESTMENT_SCROLL_TABS_RADIUS } from '~/ui/scenes/investment/shared/InvestmentScrollTabs';
import { StockExchangeInfo } from '~/ui/scenes/investment/shared/StockExchangeInfo';
import { PAGE_LEAD } from '~/ui/scenes/trading/shared/PAGE_LEAD';
import type { TransactionFilter } from '~/ui/scenes/trading/shared/transactionFilter';
import { useNextPage } from '~/ui/views/account-activity/useNextPage';
import {
  ListHeaderAnimationContainer,
  useListHeaderAnimationContainerProps,
} from './ListHeaderAnimationContainer';
import { SecurityTransactionItem } from './SecurityTransactionItem';
import { TransactionsHeader } from './TransactionsHeader';
import { useCustodyTransactionTimeSpanDateRange } from './transactionDateRange';

type Pages = ReturnType<typeof useInfiniteTarnAppCustodyTransactions>;

/** A search covers all transactions: those that are not there yet are asked for, once. */
const useFetchAllForSearch = (
  searchActive: boolean,
  { isFetching, hasNextPage, isError }: Pages,
  fetchNextPage: () => unknown,
) => {
  const isAsked = useRef(false);
  const fetchAll = useEffectEvent(() => {
    if (!isAsked.current) {
      isAsked.current = true;
      fetchNextPage();
    }
  });
  useEffect(() => {
    if (!searchActive) {
      isAsked.current = false;
    } else if (!isFetching && hasNextPage && !isError) {
      fetchAll();
    }
  }, [searchActive, isFetching, hasNextPage, isError]);
};

type Props = {
  custodyAccountCombinedKey: string;
  custodyAccountName: string;
  searchQuery: string;
  searchActive: boolean;
};

/** What was bought, sold and paid in a custody account. */
export const CustodySecurityTransactions = ({
  custodyAccountCombinedKey,
  custodyAccountName,
  searchQuery,
  searchActive,
}: Props) => {
  const { labels } = useLabelProvider<
    'securityTransactionsEmptyListTitle' | 'securityTransactionsEmptyListBody'
  >();
  const { navigateOverlayRequest } = useAppNavigation();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const { scrollSharedValue, scrollHandler } = useListHeaderAnimationContainerProps();
  const [transactionFilter, setTransactionFilter] = useState<TransactionFilter>();
  const period = useCustodyTransactionTimeSpanDateRange(transactionFilter);
  const pages = useInfiniteTarnAppCustodyTransactions(
    { custodyAccountCombinedKey, ...period },
    searchActive,
  );
  const fetchNextPage = useNextPage(pages);
  useFetchAllForSearch(searchActive, pages, fetchNextPage);

  const transactions = (pages.data?.pages ?? [])
    .flatMap(({ data }) => data ?? [])
    .filter(({ securityName }) =>
      (securityName ?? '').toLowerCase().includes(searchQuery.toLowerCase()),
    );
  // Who scrolls on goes on reading; a search is of no use before it covers all.
  const isCovered = pages.isFetching && (searchActive || !pages.isFetchingNextPage);
  return (
    <View style={[styles.fill, { marginBottom: tabBarSafeHeight }]}>
      {/* The list stays beneath the spinner: it keeps its place. */}
      <LoadView loading={isCovered} keepChildStaged style={styles.fill}>
        <List
          data={transactions}
          keyExtractor={({ transactionCombinedKey }, index) => `${index}-${transactionCombinedKey}`}
          renderItem={({ item }) => {
            const { transactionCombinedKey, securityName } = item;
            return (
              <SecurityTransactionItem
                securityTransaction={item}
                custodyAccountName={custodyAccountName}
                onPress={() =>
                  navigateOverlayRequest(
                    SceneProcedures.securityTransactionDetails({
                      transactionCombinedKey,
                      securityName,
                    }),
                  )
                }
              />
            );
          }}
          ItemSeparatorComponent={Ruler}
          onScroll={scrollHandler}
          onEndReachedThreshold={PAGE_LEAD}
          onEndReached={fetchNextPage}
          contentContainerStyle={styles.content}
          ListHeaderComponent={
            <ListHeaderAnimationContainer scrollSharedValue={scrollSharedValue}>
              <TransactionsHeader
                transactionFilter={transactionFilter}
                onChangeFilter={setTransactionFilter}
              />
            </ListHeaderAnimationContainer>
          }
          ListFooterComponent={
            transactions.length > 0 ? (
              <View style={styles.footer}>
                <StockExchangeInfo />
                <LoaderSpinner loading={pages.isFetchingNextPage} />
              </View>
            ) : null
          }
          ListEmptyComponent={
            <View style={styles.empty}>
              {pages.data ? (
                <EmptyListPlaceholderSubtle
                  textTitle={labels.securityTransactionsEmptyListTitle}
                  textBody={labels.securityTransactionsEmptyListBody}
                />
              ) : (
                <FailedListPlaceholder error={pages.error} errorConfig={NO_ACTION_ERROR_CONFIG} />
              )}
            </View>
          }
        />
      </LoadView>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: INVESTMENT_SCROLL_TABS_RADIUS, paddingBottom: 30 },
  footer: { height: 100, paddingTop: 20, alignItems: 'center' },
  empty: { height: 200, justifyContent: 'center' },
});
