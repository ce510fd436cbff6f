/*
 * Shows a plain card, a card of market rows and an investment calendar card, all filled from stubs
 * that are built once when the module loads.
 */
import { StyleSheet, View } from 'react-native';
import { listMarketsResponseStub } from '~/mocks/stubs/investment/markets';
import { investmentCalendarEventStub } from '~/mocks/stubs/investment/securityStubs';
import { Card } from '~/ui/components/scene/Card';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { InvestmentCalendarCard } from '~/ui/scenes/investment/calendar/InvestmentCalendarCard';
import { MarketListItem } from '~/ui/scenes/investment/markets/MarketListItem';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';

/**
 * At most four rows; slice simply returns fewer if the stub list is shorter.
 */
const markets = listMarketsResponseStub().slice(0, 4);
/**
 * Twenty events from the same stub, told apart by the keys '0' to '19'.
 */
const events = Array.from({ length: 20 }, (_, index) =>
  investmentCalendarEventStub({ eventCombinedKey: `${index}` }),
);

/**
 * The border condition leaves out the last row: with four markets, indexes 0 to 2 get a border and
 * index 3 does not.
 */
export const UICatalogCards = () => (
  <CatalogPage>
    <View style={styles.cards}>
      <Card title="Card">
        <TextPlain text="Card content" fontSize={13} style={styles.centered} />
      </Card>
      <Card title="Markeder">
        {markets.map((market, index) => (
          <MarketListItem
            key={market.marketCombinedKey}
            market={market}
            border={index < markets.length - 1}
            onPress={doNothing}
          />
        ))}
      </Card>
      <InvestmentCalendarCard events={events} />
    </View>
  </CatalogPage>
);

const styles = StyleSheet.create({
  cards: { gap: 10, paddingVertical: 10 },
  centered: { textAlign: 'center' },
});
