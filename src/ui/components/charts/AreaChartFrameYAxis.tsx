/*
 * Draws the upright axis line, a short stroke for each tick and the formatted values beside them.
 * Strokes and labels come from one tick layout, so they share their heights. The view lets touches
 * through and overlaps its left neighbour by one pixel, which brings the axis line onto the edge
 * between them.
 */
import { View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { AreaChartColorConfig } from './AreaChartColorConfig';
import { calculateTickLayout } from './calculateTickLayout';
import type { LinearScale } from './linearScale';
import { ValueLabel } from './ValueLabel';

type Props = {
  width: number;
  frameHeight: number;
  yScale: LinearScale;
  ticks: number;
  colorConfig: AreaChartColorConfig;
  yAxisFormat: (value: number, index: number) => string;
};

/** The values at the right side of a chart. */
export const AreaChartFrameYAxis = ({
  width,
  frameHeight,
  yScale,
  ticks,
  colorConfig,
  yAxisFormat,
}: Props) => {
  // The values serve as keys below, so no two ticks may have the same one. The index given to
  // yAxisFormat counts in the order of this layout.
  const tickLayout = calculateTickLayout(yScale, ticks);
  const { grid, axisLabels, background = colorScheme.staticColors.white.color } = colorConfig;
  return (
    <View style={{ width, height: frameHeight, marginLeft: -1, pointerEvents: 'none' }}>
      <Svg width={width} height={frameHeight}>
        <Line x1={1} x2={1} y1={0} y2={frameHeight} stroke={grid} />
        {tickLayout.map(({ value, y }) => (
          <Line key={value} x1={0} x2={20} y1={y} y2={y} stroke={grid} />
        ))}
      </Svg>
      {tickLayout.map(({ value, y }, index) => (
        <ValueLabel
          key={value}
          text={yAxisFormat(value, index)}
          y={y}
          color={axisLabels}
          backgroundColor={background}
        />
      ))}
    </View>
  );
};
