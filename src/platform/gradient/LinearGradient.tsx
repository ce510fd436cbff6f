import { LinearGradient as ExpoLinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Point = { x: number; y: number };

type Props = {
  colors: readonly [string, string, ...string[]];
  /** In parts of the size: from the top left corner to the bottom when absent. */
  start?: Point;
  end?: Point;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const LinearGradient = (props: Props) => <ExpoLinearGradient {...props} />;
