import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

export type FadingViewProps = ViewProps & {
  isShown: boolean;
  /** Fades in also when shown from the start. */
  softMount: boolean;
  /** Of the fade to what `isShown` says, in milliseconds. */
  duration: number;
  delay: number;
  /** Off for views that also change in ways that only the app's own script can animate. */
  useNativeDriver: boolean;
  /** Neither is called for a fade that another one has cut off. */
  onFadeInComplete?: () => void;
  onFadeOutComplete?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
