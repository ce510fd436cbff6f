import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { FadingViewProps } from './types';

export const FadingView = ({
  isShown,
  softMount,
  duration,
  delay,
  useNativeDriver,
  onFadeInComplete,
  onFadeOutComplete,
  style,
  ...boxProps
}: FadingViewProps) => {
  const [opacity] = useState(() => new Animated.Value(isShown && !softMount ? 1 : 0));

  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    const animation = Animated.timing(opacity, { toValue, duration, delay, useNativeDriver });
    const complete = isShown ? onFadeInComplete : onFadeOutComplete;
    animation.start(({ finished }) => finished && complete?.());
  }, [opacity, isShown, duration, delay, useNativeDriver, onFadeInComplete, onFadeOutComplete]);

  return <Animated.View {...boxProps} style={[{ opacity }, style]} />;
};
