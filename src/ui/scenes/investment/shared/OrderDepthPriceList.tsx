import { StyleSheet, View } from 'react-native';
import type { PriceLevel, SecurityDetails } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getBarPercentage, getGreatestQuantity } from './orderDepth';

type Side = 'bid' | 'ask';

type Drawing = {
  isTall: boolean;
  textColor?: string;
  barColor: string;
  trackStyle: { backgroundColor?: string; borderColor?: string; borderWidth?: number };
};

const getDrawing = (side: Side, pair: ColorPairBrandVariation | undefined): Drawing => {
  if (pair) {
    const barColor = side === 'bid' ? pair.bg.variation3 : pair.fg.color;
    const trackStyle = { borderColor: barColor, borderWidth: 1 };
    return { isTall: true, textColor: pair.fg.color, barColor, trackStyle };
  }
  const { foregroundColors, spotColors } = colorScheme;
  return {
    isTall: false,
    barColor: side === 'bid' ? spotColors.red.color : spotColors.green.color,
    trackStyle: { backgroundColor: foregroundColors.dark.shade2 },
  };
};

type LevelProps = { level?: PriceLevel; side: Side; greatest: number; drawing: Drawing };

/** A side may have fewer levels than the other: then its row stays empty. */
const Price = ({ level, side, greatest, drawing }: LevelProps) => {
  const { formatNumber, formatCurrency } = useIntl();
  const { isTall, textColor, barColor, trackStyle } = drawing;
  const rowStyle = { height: isTall ? 50 : 34 };
  const { price, quantity } = level ?? {};
  if (!price || !quantity) {
    return <View style={rowStyle} />;
  }
  const textProps = {
    fontSize: 13,
    fontWeight: 'bold',
    color: textColor,
    numberOfLines: 1,
  } as const;
  const width = `${getBarPercentage(quantity.decimalValue, greatest)}%` as const;
  return (
    <View style={rowStyle}>
      <View style={[styles.texts, side === 'ask' && styles.mirrored]}>
        <TextPlain text={formatNumber({ value: quantity.decimalValue })} {...textProps} />
        <TextPlain text={formatCurrency(price.amount, price.currencyCode)} {...textProps} />
      </View>
      <View
        style={[
          styles.track,
          side === 'bid' && styles.mirrored,
          trackStyle,
          { height: isTall ? 20 : 6 },
        ]}
      >
        <View style={{ width, backgroundColor: barColor }} />
      </View>
    </View>
  );
};

type ListProps = {
  levels: SecurityDetails['prices'];
  side: Side;
  priceLabel: string;
  quantityLabel: string;
  greatest: number;
  drawing: Drawing;
};

const PricesList = ({ levels, side, quantityLabel, priceLabel, ...levelProps }: ListProps) => {
  const { textColor } = levelProps.drawing;
  const captionProps = { fontSize: 11, uppercase: true, color: textColor, numberOfLines: 1 };
  return (
    <View style={[styles.column, side === 'bid' ? styles.left : styles.right]}>
      <View style={[styles.texts, styles.captions, side === 'ask' && styles.mirrored]}>
        <TextPlain text={quantityLabel} {...captionProps} />
        <TextPlain text={priceLabel} {...captionProps} />
      </View>
      {levels?.map((level, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a level is known by its place alone
        <Price key={index} level={level[side]} side={side} {...levelProps} />
      ))}
    </View>
  );
};

type Props = {
  securityDetails: Pick<SecurityDetails, 'prices'>;
  /** Draws in these colours alone, without red and green. */
  monochromeColorPair?: ColorPairBrandVariation;
};

/** What others offer to pay, and for how much they would sell. */
export const OrderDepthPriceList = ({ securityDetails, monochromeColorPair }: Props) => {
  const { labels } = useLabelProvider<
    'orderDepthQuantity' | 'orderDepthPriceBid' | 'orderDepthPriceAsk'
  >(SceneType.SECURITY_DETAILS);
  const { prices } = securityDetails;
  const listProps = {
    levels: prices,
    quantityLabel: labels.orderDepthQuantity,
    greatest: getGreatestQuantity(prices),
  };
  return (
    <View style={styles.lists}>
      <PricesList
        {...listProps}
        side="bid"
        priceLabel={labels.orderDepthPriceBid}
        drawing={getDrawing('bid', monochromeColorPair)}
      />
      <PricesList
        {...listProps}
        side="ask"
        priceLabel={labels.orderDepthPriceAsk}
        drawing={getDrawing('ask', monochromeColorPair)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  lists: { flexDirection: 'row' },
  column: { flex: 1 },
  left: { paddingRight: 10 },
  right: { paddingLeft: 10 },
  captions: { marginBottom: 8 },
  texts: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
  track: { flexDirection: 'row', overflow: 'hidden' },
  mirrored: { flexDirection: 'row-reverse' },
});
