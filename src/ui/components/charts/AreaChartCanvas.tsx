import { StyleSheet, View } from 'react-native';
import type { AreaChartColorConfig } from './AreaChartColorConfig';
import { AxisXSvg } from './AxisXSvg';
import { AxisXTicks } from './AxisXTicks';
import { AxisYSvg } from './AxisYSvg';
import type { AreaChartCurveInterpolation, Point } from './curves';
import { LineArea } from './LineArea';
import { LineAreaAnimation } from './LineAreaAnimation';
import type { LinearScale } from './linearScale';

const TICK_MARK_LENGTH = 10;

/** The part of a chart that is drawn: the whole of a long one would be too much for a phone. */
export type ChartSection = { readonly start: number; readonly end: number };

type Props = {
  points: readonly Point[];
  section: ChartSection;
  graphHeight: number;
  tickViewHeight: number;
  yScale: LinearScale;
  ticks: number;
  xAxisGridInterval: number;
  xAxisGridLabelInterval: number;
  getLabel: (index: number) => string;
  colorConfig: AreaChartColorConfig;
  curveInterpolation: AreaChartCurveInterpolation;
  animated: boolean;
};

const isEvery = (interval: number, index: number) => interval > 0 && index % interval === 0;

/** The grid, the time axis and the line of a chart. */
export const AreaChartCanvas = ({
  points,
  section: { start, end },
  graphHeight,
  tickViewHeight,
  yScale,
  ticks,
  xAxisGridInterval,
  xAxisGridLabelInterval,
  getLabel,
  colorConfig,
  curveInterpolation,
  animated,
}: Props) => {
  const width = end - start;
  const places = points
    .map((point, index) => ({ index, x: point.x - start }))
    .filter(({ x }) => x >= 0 && x <= width);
  const lineProps = {
    // Two points beyond each end bend the line as they do in the whole chart.
    points: points
      .slice(Math.max(0, (places[0]?.index ?? 0) - 2), (places.at(-1)?.index ?? 0) + 3)
      .map(({ x, y }) => ({ x: x - start, y })),
    width,
    height: graphHeight,
    lineColor: colorConfig.graphLineColor,
    areaGradientPatternColor: colorConfig.graphAreaGradientPattern,
    areaBackgroundColor: colorConfig.graphAreaBackgroundColor,
  };
  return (
    <View style={[styles.section, { left: start, width }]}>
      <View style={styles.layer}>
        <AxisXSvg
          width={width}
          height={graphHeight + (tickViewHeight && TICK_MARK_LENGTH)}
          positions={places
            .filter(({ index }) => isEvery(xAxisGridInterval, index))
            .map(({ x }) => x)}
          color={colorConfig.grid}
        />
      </View>
      <View style={[styles.layer, { top: graphHeight }]}>
        <AxisXTicks
          labels={places
            .filter(({ index }) => isEvery(xAxisGridLabelInterval, index))
            .map(({ index, x }) => ({ x, text: getLabel(index), isFirst: index === 0 }))}
          color={colorConfig.axisLabels}
        />
      </View>
      <View style={styles.layer}>
        <AxisYSvg
          width={width}
          height={graphHeight}
          yScale={yScale}
          ticks={ticks}
          color={colorConfig.grid}
        />
      </View>
      {animated ? (
        <LineAreaAnimation {...lineProps} />
      ) : (
        <LineArea {...lineProps} curveInterpolation={curveInterpolation} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { position: 'absolute', top: 0 },
  layer: { position: 'absolute', top: 0, left: 0 },
});
