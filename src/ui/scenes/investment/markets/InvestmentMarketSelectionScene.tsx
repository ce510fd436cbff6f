import { ScrollView } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import type { MarketSelectionPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { MarketListItem } from './MarketListItem';

const MarketSelection = ({ route }: SceneProps<MarketSelectionPayload>) => {
  const { title, markets, selectedMarket, setSelectedMarket } = route.params.payload;
  const answer = useSceneAnswer();
  return (
    <HubSpokeContainer headerTitle={title}>
      <ScrollView contentContainerStyle={{ paddingHorizontal: 20 }}>
        {markets.map((market) => (
          <MarketListItem
            key={market.marketCombinedKey}
            market={market}
            showDeltaAndPrice={false}
            showCheckmark={market.marketCombinedKey === selectedMarket?.marketCombinedKey}
            onPress={() => answer(() => setSelectedMarket(market))}
          />
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** Of which market the overview shows the winners and losers. */
export const InvestmentMarketSelectionScene = sceneConnect(MarketSelection, {
  sceneType: SceneType.INVESTMENT_MARKET_SELECTION,
});
