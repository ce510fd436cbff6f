import type { ReactNode } from 'react';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

export const useListHeaderAnimationContainerProps = () => {
  const scrollSharedValue = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler((event) => {
    scrollSharedValue.set(event.contentOffset.y);
  });
  return { scrollSharedValue, scrollHandler };
};

type Props = { scrollSharedValue: SharedValue<number>; children: ReactNode };

/** Scrolls away with its list. Pulled down, it stays behind and fades. */
export const ListHeaderAnimationContainer = ({ scrollSharedValue, children }: Props) => {
  const style = useAnimatedStyle(() => {
    const offset = scrollSharedValue.get();
    return {
      transform: [
        { translateY: offset < 0 ? interpolate(offset, [-20, -10, -1, 0], [-24, -10, -1, 0]) : 0 },
      ],
      opacity: interpolate(offset, [-40, -10, 0], [0, 1, 1]),
    };
  });
  return <Animated.View style={style}>{children}</Animated.View>;
};
