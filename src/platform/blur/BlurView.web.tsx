import type { ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { BlurViewProps } from './types';

const backgrounds = { light: '255, 255, 255', dark: '0, 0, 0' };

/** The blur and its opacity belong to one element: inside a half-transparent one nothing is blurred. */
export const BlurView = ({ intensity = 50, tint = 'light', style, children }: BlurViewProps) => {
  const blur = {
    backdropFilter: `blur(${intensity / 5}px)`,
    backgroundColor: `rgba(${backgrounds[tint]}, ${intensity / 200})`,
  } as ViewStyle;
  return <Animated.View style={[blur, style]}>{children}</Animated.View>;
};
