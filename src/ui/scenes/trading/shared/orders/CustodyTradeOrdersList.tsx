import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInfiniteCustodyTradeOrder } from '~/api/queries/custody/useInfiniteCustodyTradeOrder';
import type { TradeOrder, TradeOrderStatus } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { LoadView } from '~/ui/components/loading/LoadView';
import { EmptyListPlaceholderSubtle } from '~/ui/components/placeholders/EmptyListPlaceholderSubtle';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Ruler } from '~/ui/components/scene/Ruler';
import { List } from '~/ui/components/scroll/List';
import { INVESTMENT_SCROLL_TABS_RADIUS } from '~/ui/scenes/investment/shared/InvestmentScrollTabs';
import { StockExchangeInfo } from '~/ui/scenes/investment/shared/StockExchangeInfo';
import { useNextPage } from '~/ui/views/account-activity/useNextPage';
import { PAGE_LEAD } from '../PAGE_LEAD';
import { TradeOrderItem } from './TradeOrderItem';
import { useTradeOrderContextMenu } from './useTradeOrderContextMenu';

type Props = {
  custodyAccountCombinedKey: string;
  status: TradeOrderStatus;
  headerComponent?: ReactElement;
};

/** The orders of a custody account, page by page. */
export const CustodyTradeOrdersList = ({
  custodyAccountCombinedKey,
  status,
  headerComponent,
}: Props) => {
  const { labels } = useLabelProvider<'securityOrderEmptyListTitle' | 'securityOrderEmptyListBody'>(
    SceneType.CUSTODY,
  );
  const { navigateOverlayRequest } = useAppNavigation();
  const query = useInfiniteCustodyTradeOrder({ custodyAccountCombinedKey, status });
  const { data, error, isLoading, isFetchingNextPage } = query;
  const orders = data?.pages.flatMap((page) => page.data ?? []) ?? [];

  const viewOrder = ({ tradeOrderCombinedKey, securityName }: TradeOrder) =>
    navigateOverlayRequest(
      SceneProcedures.securityOrderDetails({ tradeOrderCombinedKey, securityName }),
    );
  const editOrder = ({ tradeOrderCombinedKey }: TradeOrder) =>
    navigateOverlayRequest(SceneProcedures.securityOrderEdit({ tradeOrderCombinedKey }));
  const openContextMenu = useTradeOrderContextMenu(viewOrder, editOrder);

  return (
    <LoadView loading={isLoading} style={styles.fill}>
      <List
        data={orders}
        keyExtractor={({ tradeOrderCombinedKey }, index) => `${index}-${tradeOrderCombinedKey}`}
        renderItem={({ item }) => (
          <TradeOrderItem
            tradeOrder={item}
            onOrderPress={viewOrder}
            onContextMenuPress={() => openContextMenu(item)}
          />
        )}
        ItemSeparatorComponent={Ruler}
        onEndReachedThreshold={PAGE_LEAD}
        onEndReached={useNextPage(query)}
        scrollEnabled={orders.length > 0}
        contentContainerStyle={styles.content}
        ListHeaderComponent={headerComponent}
        ListFooterComponent={
          <View style={styles.footer}>
            {orders.length > 0 && <StockExchangeInfo />}
            <LoaderSpinner loading={isFetchingNextPage} />
          </View>
        }
        ListEmptyComponent={
          <View style={styles.empty}>
            {data ? (
              <EmptyListPlaceholderSubtle
                textTitle={labels.securityOrderEmptyListTitle}
                textBody={labels.securityOrderEmptyListBody}
              />
            ) : (
              <FailedListPlaceholder error={error} />
            )}
          </View>
        }
      />
    </LoadView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: INVESTMENT_SCROLL_TABS_RADIUS },
  footer: { paddingVertical: 20, alignItems: 'center' },
  empty: { paddingTop: 40 },
});
