/*
 * Fades a view by animating one opacity value that lives as long as the component. A new timing on
 * that value stops the one before, which then reports `finished` as false and calls no callback.
 */
import { useEffect, useEffectEvent, useState } from 'react';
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
  // A soft mount starts at 0, so that the first effect has something to fade.
  const [opacity] = useState(() => new Animated.Value(isShown && !softMount ? 1 : 0));

  // A new callback, as most redraws bring, starts no new fade.
  const complete = useEffectEvent((isIn: boolean) =>
    (isIn ? onFadeInComplete : onFadeOutComplete)?.(),
  );

  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    const animation = Animated.timing(opacity, { toValue, duration, delay, useNativeDriver });
    animation.start(({ finished }) => finished && complete(isShown));
  }, [opacity, isShown, duration, delay, useNativeDriver]);

  return <Animated.View {...boxProps} style={[{ opacity }, style]} />;
};
