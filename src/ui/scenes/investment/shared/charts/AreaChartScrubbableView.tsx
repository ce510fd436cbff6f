import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { AreaChart } from '~/ui/components/charts/AreaChart';
import { AreaChartFrameYAxis } from '~/ui/components/charts/AreaChartFrameYAxis';
import type { AreaChartSeries } from '~/ui/components/charts/AreaChartView';
import type { ChosenPoint } from '~/ui/components/charts/ChosenPoint';
import type { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { useAreaChartProps } from '~/ui/components/charts/useAreaChartProps';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TimeSpanRow } from './TimeSpanRow';
import { useTimeStampList } from './timeStampLists';

type Props<Item> = AreaChartSeries<Item> &
  Pick<ChosenPoint, 'xValueRef' | 'yValueRef'> & {
    height: number;
    ticks?: number;
    xAxisGridInterval?: number;
    xAxisGridLabelInterval?: number;
    onScrubEnd?: () => void;
    timeSpanSelected: TimeSpan;
    onTimeSpanChange: (timeSpan: TimeSpan) => void;
    openDetailedAreaChart: () => void;
    dataIsFetching: boolean;
    error?: unknown;
    labelNoHistoryData: string;
  };

/** A chart as wide as the screen. A finger on it writes values and times into texts outside. */
export const AreaChartScrubbableView = <Item,>({
  data = [],
  yValue,
  yAxisFormat,
  height,
  ticks: wantedTicks = 5,
  timeSpanSelected,
  onTimeSpanChange,
  openDetailedAreaChart,
  dataIsFetching,
  error,
  labelNoHistoryData,
  onScrubEnd,
  ...chartProps
}: Props<Item>) => {
  const timeSpanList = useTimeStampList();
  const { width } = useSafeAreaFrame();
  const { yScale, ticks, tooltipVisibleValue } = useAreaChartProps({
    data,
    yValue,
    graphHeight: height,
    ticks: wantedTicks,
  });
  const dotValueX = useSharedValue(0);
  const dotValueY = useSharedValue(0);
  // The marked point belongs to the time span that was shown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it goes whenever the span changes
  useEffect(() => tooltipVisibleValue.set(0), [tooltipVisibleValue, timeSpanSelected]);

  const placeEvenly = (_item: Item, index: number) =>
    data.length > 1 ? (index * width) / (data.length - 1) : width / 2;
  const endScrub = () => {
    tooltipVisibleValue.set(0);
    onScrubEnd?.();
  };

  const { colorConfig } = chartProps;
  const noData = error ? (
    <FailedListPlaceholder error={error} />
  ) : (
    <TextPlain text={labelNoHistoryData} fontSize={13} style={styles.noData} />
  );
  return (
    <View>
      <View style={[styles.chart, { height }]}>
        {data.length === 0 && !dataIsFetching ? (
          noData
        ) : (
          <>
            <AreaChart
              {...chartProps}
              {...{ data, width, yScale, ticks, tooltipVisibleValue, dotValueX, dotValueY }}
              x={placeEvenly}
              y={yValue}
              graphHeight={height}
              animated
              fullHeightTooltipLine
              onScrubEnd={endScrub}
            />
            <AreaChartFrameYAxis
              {...{ yScale, ticks, colorConfig, yAxisFormat }}
              width={1}
              frameHeight={height}
            />
          </>
        )}
      </View>
      <TimeSpanRow
        timeSpanList={timeSpanList}
        timeSpanSelected={timeSpanSelected}
        isFetching={dataIsFetching}
        onTimeSpanChange={onTimeSpanChange}
        openDetailedAreaChart={openDetailedAreaChart}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  noData: { textAlign: 'center', paddingHorizontal: 30 },
});
