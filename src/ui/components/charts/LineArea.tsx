/*
 * Turns points into one curve and draws it three times: as an area with a fading colour, as the
 * same area with stripes, and as a thin line on top. The area path starts with the line's own
 * path, so their edges coincide.
 */
import { useId } from 'react';
import Svg, { Path } from 'react-native-svg';
import { AreaFillings, getFillings } from './AreaFillings';
import { createChartCurve } from './createChartCurve';
import { type AreaChartCurveInterpolation, type Point, toAreaEnd, toLinePath } from './curves';

export type LineAreaProps = {
  points: readonly Point[];
  width: number;
  height: number;
  lineColor?: string;
  areaGradientPatternColor?: string;
  areaBackgroundColor?: string;
};

/**
 * Stays strong for longer than an even fade: at a height of 200 the opacity is still 0.8 at 120,
 * then drops to 0.4 at 160.
 */
const fade = [
  [0, 1],
  [0.6, 0.8],
  [1, 0],
] as const;

/** A line with the area below it. */
export const LineArea = ({
  points,
  width,
  height,
  lineColor,
  curveInterpolation,
  ...fillingColors
}: LineAreaProps & { curveInterpolation: AreaChartCurveInterpolation }) => {
  const id = useId();
  const curve = createChartCurve({ points, width, height, curveInterpolation });
  const line = toLinePath(curve);
  const area = line + toAreaEnd(curve, height);
  const { gradient, stripes } = getFillings(id);
  return (
    <Svg width={width} height={height}>
      <AreaFillings id={id} height={height} fade={fade} {...fillingColors} />
      <Path d={area} fill={gradient} />
      <Path d={area} fill={stripes} />
      <Path d={line} fill="none" stroke={lineColor} strokeWidth={1} />
    </Svg>
  );
};
