import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** A list's vertical offset, followed without the app's own thread. The list must be an animated one. */
export const useScrollEvent = () => {
  const scrollValue = useSharedValue(0);
  const onScrollAnimated = useAnimatedScrollHandler((event) => {
    scrollValue.set(event.contentOffset.y);
  });
  return { scrollValue, onScrollAnimated };
};
