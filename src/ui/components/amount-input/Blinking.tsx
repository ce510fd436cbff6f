import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = { children?: ReactNode; isActive: boolean; style?: StyleProp<ViewStyle> };

/** Told as a whole, it goes on by itself: a screen that waits for a digit does nothing meanwhile. */
const pulse = {
  animationName: {
    '0%': { opacity: 0 },
    '43.5%': { opacity: 1 },
    '50%': { opacity: 1 },
    '93.5%': { opacity: 0 },
    '100%': { opacity: 0 },
  },
  animationDuration: 920,
  animationTimingFunction: cubicBezier(0.65, 0, 0.35, 1),
  animationIterationCount: 'infinite',
} as const;

/** Comes and goes, as a text cursor does. */
export const Blinking = ({ children, isActive, style }: Props) => (
  <TransitionFade show={isActive} style={style}>
    <Animated.View style={useReducedMotion() ? undefined : pulse}>{children}</Animated.View>
  </TransitionFade>
);
