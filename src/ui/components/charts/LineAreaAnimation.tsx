/*
 * Draws a line and the area below it as SVG paths, and lets them glide into new ones when the
 * points change. Each render builds the curve of the current points, and an effect bound to its
 * path text puts a pair of matched curves into `change` and sends `clock` one further. `shown`
 * mixes that pair by how far the clock has run since `start`, and both paths are derived from
 * `shown`, so the frames of a change need no render.
 */
import { useEffect, useEffectEvent, useId } from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { AreaFillings, getFillings } from './AreaFillings';
import { createChartCurve } from './createChartCurve';
import {
  AreaChartCurveInterpolation,
  matchCurves,
  mixCurves,
  toAreaEnd,
  toLinePath,
} from './curves';
import type { LineAreaProps } from './LineArea';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const timing = { duration: 400, easing: Easing.inOut(Easing.ease) };

/** A line with the area below it, which turns into the line of other points when they change. */
export const LineAreaAnimation = ({
  points,
  width,
  height,
  lineColor,
  ...fillingColors
}: LineAreaProps) => {
  const id = useId();
  const curve = createChartCurve({
    points,
    width,
    height,
    curveInterpolation: AreaChartCurveInterpolation.CURVED,
  });
  /** Counts upwards: a change begins wherever the one before it was. */
  const clock = useSharedValue(0);
  // With the clock at 0 and a start of -1 the progress is already 1, so the first line stands
  // there complete.
  const change = useSharedValue({ from: curve, to: curve, start: -1 });
  const shown = useDerivedValue(() => {
    const { from, to, start } = change.get();
    return mixCurves(from, to, Math.min(clock.get() - start, 1));
  });

  const path = toLinePath(curve);
  const turnInto = useEffectEvent(() => {
    const start = clock.get();
    // On mount both texts come from the same curve, and nothing moves.
    if (toLinePath(change.get().to) !== path) {
      // The pair is stored before the clock moves: progress is then 0 and shows exactly the line
      // already on the screen. Interrupted at 0.4, the next change starts there and runs to 1.4.
      change.set({ ...matchCurves(shown.get(), curve), start });
      clock.set(withTiming(start + 1, timing));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an equal line needs no change
  useEffect(turnInto, [path]);

  const line = useDerivedValue(() => toLinePath(shown.get()));
  const lineProps = useAnimatedProps(() => ({ d: line.get() }));
  // The line's path is left open, so its end can be carried down to the baseline and closed.
  const areaProps = useAnimatedProps(() => ({ d: line.get() + toAreaEnd(shown.get(), height) }));
  const { gradient, stripes } = getFillings(id);
  return (
    <Svg width={width} height={height}>
      <AreaFillings id={id} height={height} {...fillingColors} />
      <AnimatedPath animatedProps={areaProps} fill={gradient} />
      <AnimatedPath animatedProps={areaProps} fill={stripes} />
      <AnimatedPath animatedProps={lineProps} fill="none" stroke={lineColor} strokeWidth={1} />
    </Svg>
  );
};
