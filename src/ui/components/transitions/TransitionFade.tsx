import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

type Props = ViewProps & {
  show: boolean;
  durationIn?: number;
  durationOut?: number;
  delayIn?: number;
  delayOut?: number;
  useNativeDriver?: boolean;
  onFadeInComplete?: () => void;
  onFadeOutComplete?: () => void;
  /** Fades in also when shown from the start. */
  softMount?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Keeps its children mounted; while hidden, touches go through it. */
export const TransitionFade = ({
  show,
  durationIn = 500,
  durationOut = 500,
  delayIn = 0,
  delayOut = 0,
  useNativeDriver = true,
  onFadeInComplete,
  onFadeOutComplete,
  softMount = false,
  style,
  ...boxProps
}: Props) => {
  const [opacity] = useState(() => new Animated.Value(show && !softMount ? 1 : 0));

  useEffect(() => {
    const animation = Animated.timing(opacity, {
      toValue: show ? 1 : 0,
      duration: show ? durationIn : durationOut,
      delay: show ? delayIn : delayOut,
      useNativeDriver: useNativeDriver && Platform.OS !== 'web',
    });
    animation.start(({ finished }) => {
      if (finished) {
        (show ? onFadeInComplete : onFadeOutComplete)?.();
      }
    });
  }, [
    opacity,
    show,
    durationIn,
    durationOut,
    delayIn,
    delayOut,
    useNativeDriver,
    onFadeInComplete,
    onFadeOutComplete,
  ]);

  return (
    <Animated.View
      pointerEvents={show ? 'box-none' : 'none'}
      {...boxProps}
      style={[{ opacity }, style]}
    />
  );
};
