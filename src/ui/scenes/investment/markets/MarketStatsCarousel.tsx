import { useIsFocused } from '@react-navigation/native';
import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useSecuritySearchResults } from '~/api/queries/investment/useSecuritySearchResults';
import type { Market, SecuritySearchResult } from '~/api/types/securities';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { CardCarousel } from '~/ui/components/carousel/CardCarousel';
import type { CardDeckHandle } from '~/ui/components/carousel/CardDeck';
import { CarouselPaginator } from '~/ui/components/carousel/CarouselPaginator';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useInvestBoxLayout } from '~/ui/scenes/investment/overview/boxes/useInvestBoxLayout';
import { getSecurityGroups } from './getSecurityGroups';
import { MarketStatsCard } from './MarketStatsCard';

const CARD_HEIGHT = 550;

type Labels =
  | 'marketStatsWinnersHeader'
  | 'marketStatsLosersHeader'
  | 'marketStatsMostTradedHeader'
  | 'marketStatsSelectMarketTitle'
  | 'marketStatsNoDataMessage';

type Props = {
  /** At least one. */
  markets: readonly Market[];
  onSecurityPressHandler: (security: SecuritySearchResult) => void;
};

/** The winners, the losers and the most traded securities of a market that the customer chooses. */
export const MarketStatsCarousel = memo(({ markets, onSecurityPressHandler }: Props) => {
  const { labels } = useLabelProvider<Labels>();
  const { navigateRequest } = useAppNavigation();
  const { width } = useSafeAreaFrame();
  const { boxWidth } = useInvestBoxLayout();
  const [selectedMarket, setSelectedMarket] = useState(markets[0]);
  const carousel = useRef<CardDeckHandle>(null);
  const scrollValue = useSharedValue(0);
  const { data, error, isPending } = useSecuritySearchResults(
    selectedMarket && { marketCombinedKey: selectedMarket.marketCombinedKey },
    { enabled: useIsFocused() },
  );

  const showCard = (index: number) => carousel.current?.scrollToIndex(index);
  const { winners, losers, mostTraded } = getSecurityGroups(data ?? []);
  const cards = [
    { title: labels.marketStatsWinnersHeader, securitySearchResults: winners },
    { title: labels.marketStatsLosersHeader, securitySearchResults: losers },
    { title: labels.marketStatsMostTradedHeader, securitySearchResults: mostTraded },
  ];
  const chooseMarket = () => {
    const payload = {
      title: labels.marketStatsSelectMarketTitle,
      selectedMarket,
      markets,
      setSelectedMarket: (market: Market) => {
        showCard(0);
        setSelectedMarket(market);
      },
    };
    navigateRequest(MutedSceneProcedures.investmentMarketSelectionScene(payload));
  };
  return (
    <View style={{ minHeight: selectedMarket ? 400 : 100 }}>
      <LoadView loading={isPending}>
        <View style={styles.chooser}>
          <ButtonPlain
            type="light"
            size="small"
            title={selectedMarket?.name ?? labels.marketStatsSelectMarketTitle}
            onPress={chooseMarket}
          />
        </View>
        {data?.length ? (
          <>
            <CardCarousel
              data={cards}
              viewerWidth={width}
              viewerHeight={CARD_HEIGHT}
              scrollValue={scrollValue}
              componentRef={carousel}
              renderItem={(card) => (
                <View style={{ width: boxWidth + 20, height: CARD_HEIGHT }}>
                  <MarketStatsCard
                    {...card}
                    onPress={onSecurityPressHandler}
                    marketStatsNoDataMessage={labels.marketStatsNoDataMessage}
                  />
                </View>
              )}
            />
            <View style={styles.paginator}>
              <CarouselPaginator
                totalItems={cards.length}
                scrollValue={scrollValue}
                viewerWidth={width}
                onPress={showCard}
              />
            </View>
          </>
        ) : (
          <View style={styles.noData}>
            {error ? (
              <FailedListPlaceholder error={error} />
            ) : (
              <TextPlain
                text={labels.marketStatsNoDataMessage}
                fontSize={13}
                style={styles.noDataText}
              />
            )}
          </View>
        )}
      </LoadView>
    </View>
  );
});

const styles = StyleSheet.create({
  chooser: { alignItems: 'center', marginBottom: 15 },
  paginator: { height: 20 },
  noData: { marginTop: 40, paddingHorizontal: 30 },
  noDataText: { textAlign: 'center' },
});
