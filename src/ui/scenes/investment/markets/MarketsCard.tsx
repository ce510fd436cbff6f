import { memo } from 'react';
import type { Market } from '~/api/types/securities';
import { Card } from '~/ui/components/scene/Card';
import { Ruler } from '~/ui/components/scene/Ruler';
import { MarketListItem } from './MarketListItem';

type Props = { markets: readonly Market[]; onPress: (market: Market) => void; title: string };

export const MarketsCard = memo(({ markets, onPress, title }: Props) => (
  <Card title={title}>
    <Ruler />
    {markets.map((market, index) => (
      <MarketListItem
        key={market.marketCombinedKey}
        market={market}
        border={index < markets.length - 1}
        onPress={onPress}
      />
    ))}
  </Card>
));
