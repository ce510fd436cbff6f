/*
 * Draws a horizontal scale whose colours slowly shift and places a pointer on it. The measured
 * width of the bar sets both the size of the coloured layer and the pointer's target, so the
 * pointer stays transparent until after the first layout. `breath` swings between 0 and 1 and
 * feeds the three colour styles, while `pointerX` and `pointerOpacity` feed the pointer's. Flat
 * red and green halves lie beneath the gradients and fill what these uncover as they shrink.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { LinearGradient } from '~/platform/gradient/LinearGradient';
import { animationSettings } from '~/ui/components/animation/animationSettings';
import { springConfig } from '~/ui/components/animation/springConfig';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const RED = '#F47077';
const AMBER = '#FACD8D';
const GREEN = '#AFD8C6';

const POINTER_DELAY = 500;
const pointerSpring = springConfig({ damping: 146, stiffness: 140, mass: 10 });
const across = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** The ends of the scale lie a little inside the bar. */
const getPointerPosition = (value: number, width: number) => {
  // A bar 300 wide has a margin of 24 and steps of 63, so value 0 lands at 24, 2 at 150 and 4 at
  // 276.
  const margin = 0.08 * width;
  return margin + ((width - 2 * margin) / 4) * value;
};

/** A bar from red to green with a pointer at `value`, from 0 to 4. */
export const Barometer = ({ value }: { value: number }) => {
  // Zero until the first layout. The coloured layer is made 5 wider than this because it slides
  // between -5 and 0 and would otherwise end short of the right edge.
  const [width, setWidth] = useState(0);
  // Goes to 1 in two seconds and back in two, without end; with looping animations turned off it
  // stays 0 and the colours stand still.
  const breath = useSharedValue(0);
  const pointerX = useSharedValue(0);
  const pointerOpacity = useSharedValue(0);

  useEffect(() => {
    if (animationSettings.enableLoopingAnimations) {
      breath.set(withRepeat(withTiming(1, { duration: 2000 }), -1, true));
    }
  }, [breath]);

  // Runs on layout, since the target depends on the bar's width. Movement and fade share one
  // delay, so they begin together.
  const placePointer = (barWidth: number) => {
    setWidth(barWidth);
    pointerX.set(
      withDelay(POINTER_DELAY, withSpring(getPointerPosition(value, barWidth), pointerSpring)),
    );
    pointerOpacity.set(withDelay(POINTER_DELAY, withTiming(1, { duration: 800 })));
  };

  // The colours run into each other on both sides of the amber middle, now over more of the bar, now
  // over less of it.
  const colors = useAnimatedStyle(() => ({
    transform: [{ translateX: 5 * breath.get() - 5 }],
  }));
  // At breath 0 the red side fills its half and the green side 0.4 of its own; at 1 it is the
  // reverse. The transform origins pin both to the middle, so no gap opens between them.
  const redToAmber = useAnimatedStyle(() => ({
    transform: [{ scaleX: 1 - 0.6 * breath.get() }],
  }));
  const amberToGreen = useAnimatedStyle(() => ({
    transform: [{ scaleX: 0.4 + 0.6 * breath.get() }],
  }));
  const pointer = useAnimatedStyle(() => ({
    opacity: pointerOpacity.get(),
    transform: [{ translateX: pointerX.get() }],
  }));

  return (
    <View
      onLayout={({ nativeEvent }) => placePointer(nativeEvent.layout.width)}
      style={[styles.bar, styles.shadow, { backgroundColor: colorScheme.staticColors.white.color }]}
    >
      <View style={styles.scale}>
        <View style={[StyleSheet.absoluteFill, styles.ends]}>
          <View style={[styles.half, { backgroundColor: RED }]} />
          <View style={[styles.half, { backgroundColor: GREEN }]} />
        </View>
        <Animated.View style={[styles.colors, { width: width + 5 }, colors]}>
          <Animated.View style={[styles.half, styles.left, redToAmber]}>
            <LinearGradient {...across} colors={[RED, AMBER]} style={styles.half} />
          </Animated.View>
          <Animated.View style={[styles.half, styles.right, amberToGreen]}>
            <LinearGradient {...across} colors={[AMBER, GREEN]} style={styles.half} />
          </Animated.View>
        </Animated.View>
      </View>
      <Animated.View
        style={[
          styles.pointer,
          { backgroundColor: colorScheme.foregroundColors.dark.color },
          pointer,
        ]}
      />
    </View>
  );
};

/**
 * The pointer is 2 wide and set off by -1, so its centre lies on `pointerX`; it reaches 5 above
 * the bar of 20 and 6 below.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, height: 20, borderRadius: 4 },
  shadow: createDropShadow(
    {
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 2 },
      shadowRadius: 2,
      shadowOpacity: 0.14,
    },
    { elevation: 2 },
  ),
  scale: { flex: 1, flexDirection: 'row', borderRadius: 4, overflow: 'hidden' },
  ends: { flexDirection: 'row' },
  colors: { flexDirection: 'row' },
  half: { flex: 1 },
  left: { transformOrigin: 'right center' },
  right: { transformOrigin: 'left center' },
  pointer: { position: 'absolute', top: -5, left: -1, width: 2, height: 31, borderRadius: 1 },
});
