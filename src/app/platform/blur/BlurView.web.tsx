import { View, type ViewStyle } from 'react-native';
import type { BlurViewProps } from './types';

const backgrounds = { light: '255, 255, 255', dark: '0, 0, 0' };

export const BlurView = ({ intensity = 50, tint = 'light', style, children }: BlurViewProps) => {
  const blur = {
    backdropFilter: `blur(${intensity / 5}px)`,
    backgroundColor: `rgba(${backgrounds[tint]}, ${intensity / 200})`,
  } as ViewStyle;
  return <View style={[blur, style]}>{children}</View>;
};
