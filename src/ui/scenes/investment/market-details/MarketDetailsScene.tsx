import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BadgeFlag } from '~/ui/components/badges/BadgeFlag';
import { AreaChartDetailedHeader } from '~/ui/components/charts/AreaChartDetailedHeader';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { InvestmentAreaChartDetailed } from '~/ui/scenes/investment/internal/charts/InvestmentAreaChartDetailed';
import { PriceChart } from '~/ui/scenes/investment/internal/charts/PriceChart';
import { useInvestmentAreaChart } from '~/ui/scenes/investment/internal/charts/useInvestmentAreaChart';
import { useLandscapeChartHeader } from '~/ui/scenes/investment/internal/charts/useLandscapeChartHeader';
import { useTimeStampList } from '~/ui/scenes/investment/shared/charts/timeStampLists';
import type { MarketDetailsPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { SecuritySearchResultItem } from '~/ui/scenes/investment/shared/SecuritySearchResultItem';
import { StockExchangeInfo } from '~/ui/scenes/investment/shared/StockExchangeInfo';
import { toSecurityDetailsPayload } from '~/ui/scenes/investment/shared/useSecurityDetailNavigation';
import { useMarketData } from './useMarketData';

const renderFlag = (country: string) => () => (
  <View style={styles.flag}>
    <BadgeFlag country={country} size="extra-tiny" />
  </View>
);

const MarketDetails = ({ route, navigation }: SceneProps<MarketDetailsPayload>) => {
  const { title } = route.params;
  const { market, country } = route.params.payload;
  const { labels } = useLabelProvider<'deltaDayLabel' | 'priceLabel'>();
  const chartLabels = useLabelProvider<
    'latestPrice' | 'custodyAccountChangeLabel' | 'marketStatsNoDataMessage'
  >(SceneType.INVESTMENT_OVERVIEW).labels;
  const { navigateRequest } = useAppNavigation();
  const [timeSpan, setTimeSpan] = useState<TimeSpan>(TimeSpan.DAY);
  const { securities, marketHistory, marketHistoryError, marketHistoryFetching, isLoading } =
    useMarketData(market, timeSpan);
  const timeSpanList = useTimeStampList();
  const chart = useInvestmentAreaChart();
  useLandscapeChartHeader(navigation, chart.showDetailedView, () => (
    <HeaderTitle title={title} renderBefore={renderFlag(country)} />
  ));
  const history = { data: marketHistory?.data ?? undefined, unit: marketHistory?.unit };
  return (
    <TransitionFade show softMount style={styles.fill}>
      <SceneBackground navHeaderTop navTabBottom headerBorder={false}>
        <LoadView loading={isLoading}>
          <List
            data={securities}
            keyExtractor={({ securityCombinedKey }) => securityCombinedKey}
            ListHeaderComponent={
              <View style={styles.header}>
                <PriceChart
                  {...history}
                  priceLabel={chartLabels.latestPrice}
                  price={market.price}
                  deltaLabel={chartLabels.custodyAccountChangeLabel}
                  deltaPercentage={market.changeToday?.percentage}
                  height={120}
                  ticks={2}
                  background={colorScheme.mutedColors.mute1.bg.color}
                  timeSpanSelected={timeSpan}
                  onTimeSpanChange={setTimeSpan}
                  isFetching={marketHistoryFetching}
                  error={marketHistoryError}
                  openDetailedAreaChart={chart.onOpenDetailedAreaChartHandler}
                  labelNoHistoryData={chartLabels.marketStatsNoDataMessage}
                />
              </View>
            }
            ListFooterComponent={
              <View style={styles.footer}>
                <StockExchangeInfo />
              </View>
            }
            renderItem={({ item }) => (
              <SecuritySearchResultItem
                securitySearchResult={item}
                deltaDayLabel={labels.deltaDayLabel}
                priceLabel={labels.priceLabel}
                onPress={() =>
                  navigateRequest(
                    SceneProcedures.securityDetailsScene(toSecurityDetailsPayload(item)),
                  )
                }
              />
            )}
          />
        </LoadView>
      </SceneBackground>
      <InvestmentAreaChartDetailed
        timeSpanList={timeSpanList}
        {...history}
        timeSpanSelected={timeSpan}
        onTimeSpanChange={setTimeSpan}
        marketHistoryFetching={marketHistoryFetching}
        orientation={chart.orientation}
        onClose={chart.onCloseDetailedGraphHandler}
        renderTitle={() => (
          <View style={styles.landscapeTitle}>
            {renderFlag(country)()}
            <AreaChartDetailedHeader title={title} />
          </View>
        )}
      />
    </TransitionFade>
  );
};

/** A stock exchange index: its price, its history and its securities. */
export const MarketDetailsScene = sceneConnect(MarketDetails, {
  sceneType: SceneType.MARKET_DETAILS,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  flag: { marginRight: 8 },
  header: { paddingTop: 20, paddingBottom: 15 },
  footer: { paddingTop: 20, paddingBottom: 80 },
  landscapeTitle: { flexDirection: 'row', alignItems: 'center' },
});
