import type { ReactNode } from 'react';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

type Props = {
  height: number;
  index: number;
  sharedElementIndex: SharedValue<number>;
  children?: ReactNode;
};

/** A module's slot in the list: empty while the module's card has grown out of it. */
export const DashboardModuleContainer = ({
  height,
  index,
  sharedElementIndex,
  children,
}: Props) => {
  const visibility = useAnimatedStyle(() => ({
    opacity: interpolate(
      sharedElementIndex.get(),
      [index - 0.99, index, index + 0.99],
      [1, 0, 1],
      Extrapolation.CLAMP,
    ),
  }));
  return <Animated.View style={[{ height }, visibility]}>{children}</Animated.View>;
};
