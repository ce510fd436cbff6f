import { type Animated, Platform } from 'react-native';

/** Part of every animation's settings: browsers have no other thread that could draw. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };

const LONGEST_DURATION = 2000;

/**
 * Ends with the animation, also when a newer one cuts it short. A browser tab in the background
 * draws no frames, and what waits for the animation must go on there too.
 */
export const runAnimation = (animation: Animated.CompositeAnimation) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_DURATION);
    animation.start(() => {
      clearTimeout(timer);
      resolve();
    });
  });
