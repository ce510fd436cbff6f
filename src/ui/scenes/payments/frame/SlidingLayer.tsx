import type { ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = ViewProps & { translateY: SharedValue<number>; children?: ReactNode };

/** Fills the payment, or waits below it. */
export const SlidingLayer = ({ translateY, style, ...viewProps }: Props) => {
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  return <Animated.View {...viewProps} style={[StyleSheet.absoluteFill, style, position]} />;
};
