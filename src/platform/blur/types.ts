import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';

export type BlurViewProps = {
  /** From 0 to 100. */
  intensity?: number;
  tint?: 'light' | 'dark';
  /** May be animated. */
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  children?: ReactNode;
};
