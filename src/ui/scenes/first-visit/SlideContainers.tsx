import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

type Props = {
  width: number;
  height: number;
  /** The slide's position. */
  index: number;
  /** The carousel's progress, in slides. */
  scrollValue: SharedValue<number>;
  children?: ReactNode;
};

const useParallax = (index: number, scrollValue: SharedValue<number>) =>
  useAnimatedStyle(() => {
    const around = [index - 2, index - 1, index, index + 1, index + 2];
    const progress = scrollValue.get();
    return {
      transform: [
        {
          translateX: interpolate(progress, around, [-54, -54, 0, 54, 54], Extrapolation.CLAMP),
        },
        { scale: interpolate(progress, around, [0.8, 0.9, 1, 0.9, 0.8]) },
      ],
    };
  });

const layerProps = { shouldRasterizeIOS: true, renderToHardwareTextureAndroid: true };

/** An earlier slide lies above a later one. */
export const BodyContainer = ({ width, height, index, scrollValue, children }: Props) => {
  const parallax = useParallax(index, scrollValue);
  return (
    <Animated.View
      {...layerProps}
      style={[styles.row, { width, height, zIndex: -index }, parallax]}
    >
      {children}
    </Animated.View>
  );
};

export const HeaderContainer = ({ width, height, index, scrollValue, children }: Props) => {
  const parallax = useParallax(index, scrollValue);
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(
      Math.abs(scrollValue.get() - index),
      [0, 0.5],
      [1, 0],
      Extrapolation.CLAMP,
    ),
  }));
  return (
    <Animated.View
      {...layerProps}
      style={[styles.row, { width, height, zIndex: -index }, parallax, fade]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
