import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type VectorAnimationProps = {
  /** A Lottie document; nothing is drawn without one. */
  source: object | undefined;
  /** Stands at this point of the animation, from 0 to 1. Without it the animation repeats by itself. */
  progress?: number | SharedValue<number>;
  style?: StyleProp<ViewStyle>;
};
