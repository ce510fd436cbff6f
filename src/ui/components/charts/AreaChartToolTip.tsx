/*
 * Places two bubbles at the chosen point: one moves with its height, the other stays at the lower
 * edge of the graph. One layer carries both sideways, so they cannot drift apart. The texts are
 * reached through refs held by the caller, and the places through shared values, so another point
 * can be shown without rendering this again.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  type DerivedValue,
  interpolate,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { Triangle } from '~/ui/components/icons/Triangle';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { AreaChartColorConfig } from './AreaChartColorConfig';
import type { ChosenPoint } from './ChosenPoint';
import { LiveText } from './LiveText';

/** Room for the widest text; the bubbles stand in its middle. */
const BUBBLE_SPACE = 240;

type Props = ChosenPoint & {
  canvasPositionX: DerivedValue<number>;
  frameWidth: number;
  frameHeight: number;
  colorConfig: AreaChartColorConfig;
};

/** The value of the chosen point above it, and its time on the time axis. */
export const AreaChartToolTip = ({
  dotValueX,
  dotValueY,
  tooltipVisibleValue,
  canvasPositionX,
  yValueRef,
  xValueRef,
  frameWidth,
  frameHeight,
  colorConfig,
}: Props) => {
  // The point's x counts from the start of the canvas, so the canvas's shift is added. In a frame
  // of 300, a point at 500 with the canvas at -300 stands at 200 and is seen; with the canvas at
  // -100 it stands at 400 and is hidden. Without the clamp, the opacity would run on below 0
  // outside the frame.
  const layerStyle = useAnimatedStyle(() => {
    const x = dotValueX.get() + canvasPositionX.get();
    const inFrame = interpolate(x, [-1, 0, frameWidth, frameWidth + 1], [0, 1, 1, 0], 'clamp');
    return { opacity: tooltipVisibleValue.get() * inFrame, transform: [{ translateX: x }] };
  });
  const valueStyle = useAnimatedStyle(() => ({ transform: [{ translateY: dotValueY.get() }] }));
  const { tooltip, tooltipLabel, tooltipBottom, tooltipBottomLabel, graphAreaBackgroundColor } =
    colorConfig;
  return (
    <Animated.View style={[styles.layer, layerStyle]}>
      <Animated.View style={[styles.value, valueStyle]}>
        <View style={[styles.pill, styles.shadow, { backgroundColor: tooltip }]}>
          <LiveText liveRef={yValueRef} fontSize={11} color={tooltipLabel} />
        </View>
        <View style={styles.pointer}>
          <Triangle width={18} length={8} color={tooltip} />
        </View>
      </Animated.View>
      <View style={[styles.place, { top: frameHeight }]}>
        <View
          style={[
            styles.pill,
            styles.shadow,
            styles.framedPill,
            { backgroundColor: tooltipBottom, borderColor: tooltipBottomLabel },
          ]}
        >
          <LiveText liveRef={xValueRef} fontSize={11} color={tooltipBottomLabel} />
        </View>
        <View
          style={[
            styles.marker,
            { backgroundColor: tooltip, borderColor: graphAreaBackgroundColor },
          ]}
        />
      </View>
    </Animated.View>
  );
};

/**
 * The layer's origin is the point itself, so half the space to the left centres a bubble on it,
 * however wide its text is.
 */
const bubble = {
  position: 'absolute',
  left: -BUBBLE_SPACE / 2,
  width: BUBBLE_SPACE,
  alignItems: 'center',
} as const;

/**
 * The value bubble ends 8 above the point (-40 + 32). Its 32 are the pill's 25 and the pointer's
 * 8, less the 1 by which they overlap; a change to one of them needs the others to follow.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  value: { ...bubble, height: 32, top: -40 },
  place: bubble,
  pill: { height: 25, borderRadius: 12.5, paddingHorizontal: 10, justifyContent: 'center' },
  framedPill: { borderWidth: 1 },
  shadow: createDropShadow({
    shadowColor: colorScheme.staticColors.black.color,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 3,
    shadowOpacity: 0.16,
  }),
  pointer: { marginTop: -1 },
  marker: {
    position: 'absolute',
    top: -3,
    width: 7,
    height: 7,
    borderRadius: 3.5,
    borderWidth: 1,
  },
});
