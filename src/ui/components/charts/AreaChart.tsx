import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from '~/base/appStoreHooks';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { AreaChartCanvas, type ChartSection } from './AreaChartCanvas';
import type { AreaChartColorConfig } from './AreaChartColorConfig';
import { AreaChartPanView } from './AreaChartPanView';
import type { ChosenPoint } from './ChosenPoint';
import { AreaChartCurveInterpolation } from './curves';
import type { LinearScale } from './linearScale';
import { describeSeries } from './seriesInWords';

/** What the values of a series and their places are called. */
export type SeriesFormats<Item> = {
  xAxisFormat: (item: Item, index: number) => string;
  xAxisFormatToolTip: (item: Item, index: number) => string;
  yAxisFormatToolTip: (value: number, index: number) => string;
};

type Props<Item> = SeriesFormats<Item> &
  ChosenPoint & {
    data?: readonly Item[];
    x: (item: Item, index: number) => number;
    y: (item: Item, index: number) => number;
    /** The chart is wider when its points need more room. */
    width: number;
    graphHeight: number;
    tickViewHeight?: number;
    yScale: LinearScale;
    ticks: number;
    /** An upright line stands at every so many points, and a label at every so many. */
    xAxisGridInterval?: number;
    xAxisGridLabelInterval?: number;
    colorConfig: AreaChartColorConfig;
    curveInterpolation?: AreaChartCurveInterpolation;
    /** Turns into other values instead of jumping to them. */
    animated?: boolean;
    section?: ChartSection;
    onScrubEnd?: () => void;
    fullHeightTooltipLine?: boolean;
    /** Drawn by a quarter to the right, for a phone that is held sideways. */
    isTurned?: boolean;
  };

const Chart = <Item,>({
  data = [],
  x,
  y,
  width,
  graphHeight,
  tickViewHeight = 0,
  yScale,
  ticks,
  xAxisGridInterval = 4,
  xAxisGridLabelInterval = 8,
  xAxisFormat,
  xAxisFormatToolTip,
  yAxisFormatToolTip,
  yValueRef,
  xValueRef,
  colorConfig,
  curveInterpolation = AreaChartCurveInterpolation.CURVED,
  animated = false,
  section,
  onScrubEnd,
  fullHeightTooltipLine = false,
  ...marks
}: Props<Item>) => {
  const { languageTag } = useSelector(dataContextSelector.locale);
  const values = data.map(y);
  const points = values.map((value, index) => ({
    x: x(data[index] as Item, index),
    y: yScale.toPosition(value),
  }));
  const canvasWidth = Math.max(points.at(-1)?.x ?? 0, width);
  const formatPlace = (index: number) => xAxisFormatToolTip(data[index] as Item, index);
  const formatValue = (index: number) => yAxisFormatToolTip(values[index] ?? 0, index);
  const describePoint = (index: number) => `${formatPlace(index)}: ${formatValue(index)}`;
  return (
    <View style={{ width: canvasWidth, height: graphHeight + tickViewHeight }}>
      <AreaChartCanvas
        points={points}
        section={section ?? { start: 0, end: canvasWidth }}
        getLabel={(index) => xAxisFormat(data[index] as Item, index)}
        {...{ graphHeight, tickViewHeight, yScale, ticks, colorConfig, curveInterpolation }}
        {...{ xAxisGridInterval, xAxisGridLabelInterval, animated }}
      />
      <AreaChartPanView
        {...marks}
        width={canvasWidth}
        height={graphHeight}
        points={points}
        colorConfig={colorConfig}
        lineFullHeight={fullHeightTooltipLine}
        summary={describeSeries({ values, describe: describePoint, locale: languageTag })}
        describePoint={describePoint}
        onPick={(index) => {
          yValueRef?.current?.show(formatValue(index));
          xValueRef?.current?.show(formatPlace(index));
        }}
        onScrubEnd={onScrubEnd}
      />
    </View>
  );
};

/**
 * A line over its grid, with points that a finger can choose. Drawing it takes long: what its parent
 * draws with it, such as the marked time span, needn't wait for that.
 */
export const AreaChart = memo(Chart) as typeof Chart;
