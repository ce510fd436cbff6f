/*
 * Draws a series as a line with its area, without touch or scrolling, and on request with level
 * grid lines and value labels. The values first set the range of a scale; the scale then gives the
 * heights of the points, the grid lines and the labels, so all three agree. The colours not named
 * in the parameters go on to the drawing of the line unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AxisYSvg } from './AxisYSvg';
import { calculateTickLayout } from './calculateTickLayout';
import { LineAreaAnimation } from './LineAreaAnimation';
import { createLinearScale, getExtent, widenToRoundEnds } from './linearScale';
import { spreadPoints } from './spreadPoints';
import { ValueLabel } from './ValueLabel';

export type AreaChartPlainProps<Item> = {
  data?: readonly Item[];
  y: (item: Item, index: number) => number;
  width: number;
  height: number;
  lineColor?: string;
  areaGradientPatternColor?: string;
  areaBackgroundColor?: string;
  /** How far the scale goes beyond the lowest value, as a part of the distance to the highest. */
  domainMinPaddingRatio?: number;
  domainMaxPaddingRatio?: number;
  offsetTop?: number;
  offsetBottom?: number;
  numberOfTicks?: number;
  showYAxisGrid?: boolean;
  yAxisFormat?: (value: number, index: number) => string;
  gridColor?: string;
  labelColor?: string;
  /** Of the plates behind the labels. */
  backgroundColor?: string;
  /** What the chart shows, for those who listen. */
  accessibilityLabel?: string;
};

/** A small chart to look at. */
export const AreaChartPlain = <Item,>({
  data = [],
  y,
  width,
  height,
  domainMinPaddingRatio = 0,
  domainMaxPaddingRatio = 0,
  offsetTop = 0,
  offsetBottom = 0,
  numberOfTicks = 2,
  showYAxisGrid = false,
  yAxisFormat = String,
  gridColor = colorScheme.foregroundColors.dark.shade2,
  labelColor = colorScheme.foregroundColors.dark.color,
  backgroundColor = colorScheme.staticColors.white.color,
  accessibilityLabel,
  ...colors
}: AreaChartPlainProps<Item>) => {
  const values = data.map(y);
  const [low, high] = getExtent(values);
  // Positions count downwards, so the low end of the values maps to the larger one. With values
  // from 10 to 20, a lower ratio of 0.5 and an upper one of 0.1, the range is 5 to 21 before it is
  // widened to round ends. With a height of 100 and offsets of 10, it then runs from 90 up to 10.
  // In a flat series the distance is 0, so the ratios add nothing.
  const scale = createLinearScale(
    widenToRoundEnds([
      low - domainMinPaddingRatio * (high - low),
      high + domainMaxPaddingRatio * (high - low),
    ]),
    [height - offsetBottom, offsetTop],
  );
  // Used only when there is a label; otherwise the view is not announced as an image.
  const spoken = { accessible: true, accessibilityRole: 'image', accessibilityLabel } as const;
  return (
    <View style={{ width, height }} {...(accessibilityLabel ? spoken : undefined)}>
      <LineAreaAnimation
        {...colors}
        points={spreadPoints(values.map(scale.toPosition), width)}
        width={width}
        height={height}
      />
      {showYAxisGrid && (
        <View style={StyleSheet.absoluteFill}>
          <AxisYSvg
            width={width}
            height={height}
            yScale={scale}
            ticks={numberOfTicks}
            color={gridColor}
          />
          {calculateTickLayout(scale, numberOfTicks).map((tick, index) => (
            <ValueLabel
              key={tick.value}
              text={yAxisFormat(tick.value, index)}
              y={tick.y}
              right={4}
              color={labelColor}
              backgroundColor={backgroundColor}
            />
          ))}
        </View>
      )}
    </View>
  );
};
