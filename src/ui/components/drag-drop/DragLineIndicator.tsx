/*
 * Draws the dotted line as two clipped windows, one growing up from the picked-up row and one
 * growing down. At most one of them has a length to reach, chosen by the target's direction; the
 * other springs to 0, as both do when the drag ends. The dashes themselves keep a fixed length,
 * and just the windows over them are animated.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';
import { displayHeight } from '~/ui/components/layout/displaySize';
import { DOTTED_LINE_WIDTH, DottedLine } from './DottedLine';
import { softSpring } from './dragDropStyles';
import type { DragDropState } from './useDragDropState';

/** A line can be as long as the list, but no more of it is ever seen. */
const DRAWN_LENGTH = 2 * displayHeight;

/** Joins the row that was picked up with the one on which it would be dropped. */
export const DragLineIndicator = ({ drag }: { drag: DragDropState }) => {
  const { fromPosition, fromHeight, targetPosition, targetDirection, isDragging, scrollValue } =
    drag;
  // From a row at 220 to a target at 0, both 80 high, the gap is 220 - 0 - 80 = 140. The row's own
  // height stands in for the target's.
  const lengthUp = useDerivedValue(() => {
    const isUp = isDragging.get() && targetDirection.get() === -1;
    const length = fromPosition.get() - targetPosition.get() - fromHeight.get();
    return withSpring(isUp ? length : 0, softSpring);
  });
  // Here the height taken off is that of the upper row, the picked-up one, so for direct
  // neighbours the length is 0.
  const lengthDown = useDerivedValue(() => {
    const isDown = isDragging.get() && targetDirection.get() === 1;
    const length = targetPosition.get() - fromPosition.get() - fromHeight.get();
    return withSpring(isDown ? length : 0, softSpring);
  });
  // The spring may swing below 0, which is no valid height. The window's top is at the target's
  // end, so a line that is too long loses the part near the picked-up row.
  const upperWindow = useAnimatedStyle(() => ({
    height: Math.min(Math.max(lengthUp.get(), 0), DRAWN_LENGTH),
    transform: [{ translateY: fromPosition.get() - scrollValue.get() - lengthUp.get() }],
  }));
  // Placed from its lower end, so that here too the part near the target is kept: a row at 0 that
  // is 80 high and a length of 140 give an end of 220 and a top of 80.
  const lowerWindow = useAnimatedStyle(() => {
    const height = Math.min(Math.max(lengthDown.get(), 0), DRAWN_LENGTH);
    const end = fromPosition.get() + fromHeight.get() + lengthDown.get();
    return { height, transform: [{ translateY: end - height - scrollValue.get() }] };
  });

  return (
    <View style={styles.layer}>
      <Animated.View style={[styles.window, upperWindow]}>
        <DottedLine height={DRAWN_LENGTH} />
      </Animated.View>
      <Animated.View style={[styles.window, styles.lowerWindow, lowerWindow]}>
        <DottedLine height={DRAWN_LENGTH} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  window: { position: 'absolute', top: 0, width: DOTTED_LINE_WIDTH, overflow: 'hidden' },
  // The dashes move with the end of the line.
  lowerWindow: { justifyContent: 'flex-end' },
});
