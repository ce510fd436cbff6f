import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AmountWithCurrency, DecimalDescription } from '~/api/types/money';
import type { InvestmentHistoryUnit, PricePoint } from '~/api/types/securities';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { LiveText, type LiveTextHandle } from '~/ui/components/charts/LiveText';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TextPercentageDeltaPlain } from '~/ui/scenes/investment/shared/TextPercentageDeltaPlain';
import { AreaChartScrubbableView } from '../../shared/charts/AreaChartScrubbableView';
import { getInvestmentLineChartColorConfig } from '../../shared/charts/getInvestmentLineChartColorConfig';
import { usePriceSeries } from '../../shared/charts/usePriceSeries';

type ChartProps = {
  data?: readonly PricePoint[];
  unit?: InvestmentHistoryUnit;
  height: number;
  ticks: number;
  /** Of the screen behind the chart. */
  background: string;
  timeSpanSelected: TimeSpan;
  onTimeSpanChange: (timeSpan: TimeSpan) => void;
  isFetching: boolean;
  /** Why there is no history. */
  error: unknown;
  openDetailedAreaChart: () => void;
  labelNoHistoryData: string;
};

type Props = ChartProps & {
  priceLabel: string;
  price?: AmountWithCurrency;
  deltaLabel: string;
  deltaPercentage?: DecimalDescription;
  /** Leaves the price and its change alone. */
  withoutChart?: boolean;
};

/** The last price over its history. A finger on the chart shows the price and the time below it. */
export const PriceChart = ({
  priceLabel,
  price,
  deltaLabel,
  deltaPercentage,
  withoutChart = false,
  data = [],
  unit,
  background,
  isFetching,
  ...chartProps
}: Props) => {
  const intl = useIntl();
  const series = usePriceSeries(data, unit);
  const priceText = useRef<LiveTextHandle>(null);
  const timeText = useRef<LiveTextHandle>(null);
  const showLatestPrice = () => {
    if (price) {
      priceText.current?.rest();
      timeText.current?.rest();
    }
  };
  const colorConfig = { ...getInvestmentLineChartColorConfig(), background };
  return (
    <View>
      <View style={styles.figures}>
        <View>
          <LiveText liveRef={timeText} text={priceLabel} fontSize={13} />
          <LiveText
            liveRef={priceText}
            text={formatMoney(intl, price)}
            fontSize={24}
            fontWeight="black"
          />
        </View>
        {deltaPercentage && (
          <View style={styles.delta}>
            <TextPlain text={deltaLabel} fontSize={13} />
            <TextPercentageDeltaPlain
              decimalDescription={deltaPercentage}
              fontWeight="bold"
              fontSize={16}
              color={colorScheme.mutedColors.mute1.fg.color}
            />
          </View>
        )}
      </View>
      {!withoutChart && (
        <AreaChartScrubbableView
          {...series}
          {...chartProps}
          xAxisGridInterval={0}
          xAxisGridLabelInterval={0}
          colorConfig={colorConfig}
          dataIsFetching={isFetching}
          yValueRef={priceText}
          xValueRef={timeText}
          onScrubEnd={showLatestPrice}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  figures: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    marginBottom: 20,
    minHeight: 50,
  },
  delta: { alignItems: 'flex-end' },
});
