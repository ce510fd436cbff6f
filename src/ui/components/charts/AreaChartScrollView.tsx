/*
 * Shows a part of a wider content by moving it sideways behind a frame that cuts off the rest.
 * Position and shadows follow shared values on the UI thread, so scrolling needs no new render
 * here. The caller computes the scroll state; nothing in here changes it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type DerivedValue,
  interpolate,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { LinearGradient } from '~/platform/gradient/LinearGradient';

/**
 * The function is called inside an animated style, so it has to be a worklet.
 */
type ShadowProps = { side: 'left' | 'right'; opacity: () => number };

const dark = 'rgba(0, 0, 0, 0.1)';
const clear = 'rgba(0, 0, 0, 0)';

const Shadow = ({ side, opacity }: ShadowProps) => {
  const visibility = useAnimatedStyle(() => ({ opacity: opacity() }));
  return (
    <Animated.View style={[styles.shadow, { [side]: 0 }, visibility]}>
      <LinearGradient
        colors={side === 'left' ? [dark, clear] : [clear, dark]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
};

type Props = {
  width: number;
  translateX: DerivedValue<number>;
  scrollPositionX: DerivedValue<number>;
  scrollDistanceRange: number;
  showScroll: boolean;
  children?: ReactNode;
};

/** The frame through which a long chart is seen; shadows say on which sides it goes on. */
export const AreaChartScrollView = ({
  width,
  translateX,
  scrollPositionX,
  scrollDistanceRange,
  showScroll,
  children,
}: Props) => {
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));
  // The three outputs belong to the start, a fifth of the way and the end. With a range of 500,
  // position 50 shows the left shadow at 0.5 and the right one at 1; at 300 the left one is at 1
  // and the right one at 0.5.
  const getOpacity = (output: readonly [number, number, number]) => () => {
    'worklet';
    const input = [0, scrollDistanceRange * 0.2, scrollDistanceRange];
    return interpolate(scrollPositionX.get(), input, [...output]);
  };
  return (
    <View style={[styles.frame, { width }]}>
      <Animated.View style={position}>{children}</Animated.View>
      {showScroll && (
        <>
          <Shadow side="left" opacity={getOpacity([0, 1, 1])} />
          <Shadow side="right" opacity={getOpacity([1, 1, 0])} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  shadow: { position: 'absolute', top: 0, bottom: 0, width: 10, pointerEvents: 'none' },
});
