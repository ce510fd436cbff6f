/*
 * Turns a finger's place along the chart into the index of a point, and marks that point with a
 * dashed line and a dot. Touches and spoken steps both end in pick, which writes the shared values
 * that move the marks and then has haptics and onPick run on the JavaScript side. The caller owns
 * those values, so other views can follow the same point. The points must be spread evenly over
 * the width, because the index is worked out from the share of the width alone.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { isIos } from '~/base/config/deviceInfo';
import { haptics } from '~/platform/haptics/haptics';
import type { AreaChartColorConfig } from './AreaChartColorConfig';
import type { ChosenPoint } from './ChosenPoint';
import type { Point } from './curves';
import { SpokenSeries } from './SpokenSeries';

const DOT_SIZE = 12;
/**
 * Equals no index of a point, so the next pick goes through whichever point it meets.
 */
const NOTHING_PICKED = -1;

type Props = Pick<ChosenPoint, 'dotValueX' | 'dotValueY' | 'tooltipVisibleValue'> & {
  width: number;
  height: number;
  points: readonly Point[];
  colorConfig: AreaChartColorConfig;
  /** The line beside the finger runs over the whole height, not only below the point. */
  lineFullHeight: boolean;
  isTurned?: boolean;
  /** The whole series, for those who listen. */
  summary: string;
  describePoint: (index: number) => string;
  onPick: (index: number) => void;
  onScrubEnd?: () => void;
};

/** Marks the point nearest to a finger that moves along the chart. */
export const AreaChartPanView = ({
  width,
  height,
  points,
  dotValueX,
  dotValueY,
  tooltipVisibleValue,
  colorConfig,
  lineFullHeight,
  isTurned = false,
  summary,
  describePoint,
  onPick,
  onScrubEnd,
}: Props) => {
  const pickedIndex = useSharedValue(NOTHING_PICKED);
  const lastIndex = points.length - 1;

  const announce = (index: number) => {
    haptics.trigger('impactLight');
    onPick(index);
  };
  // An index that is already picked stops here, so a finger moving around one point gives one
  // haptic tick and not one for each event. An index without a point, as in an empty series,
  // changes nothing.
  const pick = (index: number) => {
    'worklet';
    const point = points[index];
    if (point && index !== pickedIndex.get()) {
      pickedIndex.set(index);
      dotValueX.set(point.x);
      dotValueY.set(point.y);
      tooltipVisibleValue.set(1);
      scheduleOnRN(announce, index);
    }
  };
  // With a width of 300 and 5 points, x = 100 gives 1/3 × 4 ≈ 1.33 and picks index 1. A finger
  // that leaves the chart is held at the ends: x = -20 picks the first point.
  const follow = (x: number) => {
    'worklet';
    const part = Math.min(Math.max(x / width, 0), 1);
    pick(Math.round(part * lastIndex));
  };

  /** Phones tell places as the chart is turned, browsers as it is seen. */
  const isSeenTurned = isTurned && !isIos();
  const getPlace = ({ x, y }: Point) => {
    'worklet';
    return isSeenTurned ? y : x;
  };

  const gesture = usePanGesture({
    // Browsers still scroll the list. Said here, it survives a change of the gesture's settings.
    // @ts-expect-error Only the detector's types know it.
    touchAction: isTurned ? 'none' : 'pan-y',
    // Told as seen on the screen, where a finger goes up and down along a turned chart.
    activeOffsetX: isTurned ? undefined : [0, 0],
    activeOffsetY: isTurned ? [0, 0] : undefined,
    onActivate: (event) => {
      // The marks may have been hidden since the last touch. Forgetting the index lets the same
      // point be marked again.
      pickedIndex.set(NOTHING_PICKED);
      follow(getPlace(event));
    },
    onUpdate: (event) => follow(getPlace(event)),
    onDeactivate: () => {
      if (onScrubEnd) {
        scheduleOnRN(onScrubEnd);
      }
    },
  });

  const markStyle = useAnimatedStyle(() => ({ opacity: tooltipVisibleValue.get() }));
  // The line is as long as the chart is high. Moved down to the point, its lower part leaves the
  // surrounding frame, which cuts it off.
  const lineStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: dotValueX.get() - 1.5 },
      { translateY: lineFullHeight ? 0 : dotValueY.get() },
    ],
  }));
  // Half the size, 6, is taken off so that the dot's middle and not its corner lies on the point.
  const dotStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: dotValueX.get() - DOT_SIZE / 2 },
      { translateY: dotValueY.get() - DOT_SIZE / 2 },
    ],
  }));
  const { tooltip, graphAreaBackgroundColor } = colorConfig;
  return (
    <GestureDetector gesture={gesture}>
      <View style={StyleSheet.absoluteFill}>
        <SpokenSeries
          count={points.length}
          summary={summary}
          describePoint={describePoint}
          onStep={pick}
        />
        <Animated.View pointerEvents="none" style={[styles.marks, markStyle]}>
          <View style={[styles.lineFrame, { width, height }]}>
            <Animated.View style={lineStyle}>
              <Svg width={2} height={height}>
                <Line
                  x1={1}
                  x2={1}
                  y1={0}
                  y2={height}
                  stroke={tooltip}
                  strokeWidth={2}
                  strokeDasharray={[1, 2]}
                  strokeDashoffset={-2}
                />
              </Svg>
            </Animated.View>
          </View>
          <Animated.View
            style={[
              styles.dot,
              { backgroundColor: tooltip, borderColor: graphAreaBackgroundColor },
              dotStyle,
            ]}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  marks: { position: 'absolute', top: 0, left: 0 },
  lineFrame: { overflow: 'hidden' },
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    borderWidth: 2,
  },
});
