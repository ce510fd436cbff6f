import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = ComponentProps<typeof Animated.View> & { translateY: SharedValue<number> };

/** Fills the payment, or waits below it. */
export const SlidingLayer = ({ translateY, style, ...viewProps }: Props) => {
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  return <Animated.View {...viewProps} style={[StyleSheet.absoluteFill, style, position]} />;
};
