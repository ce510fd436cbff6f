/*
 * Wraps a module in a view that follows the list's shared value.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { DashboardModuleProps } from '~/ui/scenes/home/modules/DashboardModule';
import { standardModuleInterpolation } from './standardModuleInterpolation';

type Props = Pick<DashboardModuleProps, 'height' | 'index' | 'animatedValue'> & {
  children?: ReactNode;
};

/** Moves a module with the list. */
export const ModuleStandardAnimation = ({ height, index, animatedValue, children }: Props) => {
  // Reads the shared value inside the animated style, so scrolling updates the transform without
  // rendering the children again. The move is listed before the scale, so its distance is not
  // scaled.
  const movement = useAnimatedStyle(() => {
    const { translateY, scale } = standardModuleInterpolation(index, height, animatedValue.get());
    return { transform: [{ translateY }, { scale }] };
  });
  return <Animated.View style={[styles.slot, movement]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ slot: { flex: 1 } });
