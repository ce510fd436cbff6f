/*
 * Draws a round dot whose opacity and scale follow one shared value, so that it is gone at 0 and
 * has its full size at 1.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** The dot in an edge that bulges out. */
export const PivotPoint = ({ activeDragAnimated }: { activeDragAnimated: SharedValue<number> }) => {
  const growth = useAnimatedStyle(() => ({
    opacity: activeDragAnimated.get(),
    transform: [{ scale: activeDragAnimated.get() }],
  }));
  const backgroundColor = colorScheme.actionColors.action.bg.color;
  return <Animated.View style={[styles.dot, { backgroundColor }, growth]} />;
};

/**
 * The radius is half of the side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
  },
});
