import { BlurView as NativeBlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { BlurViewProps } from './types';

export const BlurView = ({ style, children, ...blurProps }: BlurViewProps) => (
  <Animated.View style={style}>
    <NativeBlurView {...blurProps} style={StyleSheet.absoluteFill} />
    {children}
  </Animated.View>
);
