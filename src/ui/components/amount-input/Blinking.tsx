import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = { children?: ReactNode; isActive: boolean; style?: StyleProp<ViewStyle> };

const ramp = { duration: 400, easing: Easing.inOut(Easing.cubic) };
const HOLD = 60;

/** Comes and goes, as a text cursor does. */
export const Blinking = ({ children, isActive, style }: Props) => {
  const isStill = useReducedMotion();
  const opacity = useSharedValue(isStill ? 1 : 0);

  useEffect(() => {
    if (!isStill) {
      opacity.set(
        withRepeat(
          withSequence(
            withTiming(1, ramp),
            withDelay(HOLD, withTiming(0, ramp)),
            withDelay(HOLD, withTiming(0, { duration: 0 })),
          ),
          -1,
        ),
      );
    }
  }, [isStill, opacity]);

  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <TransitionFade show={isActive} style={style}>
      <Animated.View style={pulse}>{children}</Animated.View>
    </TransitionFade>
  );
};
