import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import type { FadingViewProps } from './types';

/** The browser fades by itself: a step for each frame would hold up whatever the app is busy with. */
export const FadingView = ({
  isShown,
  softMount,
  duration,
  delay,
  useNativeDriver: _,
  onFadeInComplete,
  onFadeOutComplete,
  style,
  ...boxProps
}: FadingViewProps) => {
  // Only what has been drawn without a thing can fade it in.
  const [isDrawn, setIsDrawn] = useState(!softMount);

  useEffect(() => setIsDrawn(true), []);

  // A new callback, as most redraws bring, starts no new timer.
  const complete = useEffectEvent((isIn: boolean) =>
    (isIn ? onFadeInComplete : onFadeOutComplete)?.(),
  );

  useEffect(() => {
    // Under test fades end as soon as they begin, like all of React Native's animations.
    if (Platform.isTesting) {
      complete(isShown);
      return;
    }
    const timer = setTimeout(() => complete(isShown), delay + duration);
    return () => clearTimeout(timer);
  }, [isShown, duration, delay]);

  const fade = {
    opacity: isShown && isDrawn ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: `${duration}ms`,
    transitionDelay: `${delay}ms`,
  } as ViewStyle;
  return <View {...boxProps} style={[fade, style]} />;
};
