import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { softSpring } from './dragDropStyles';
import { TextContainer } from './TextContainer';
import type { DragDropState } from './useDragDropState';

/** From the far edge of the target to the label's middle. */
const NEIGHBOUR_OFFSET = 46;
/** Leaves room for the edge that bulges out. */
const DISTANT_OFFSET = 58;

/** The label on the row on which the other one would be dropped. */
export const DragDropTextInfoTarget = ({
  drag,
  labelTo,
}: {
  drag: DragDropState;
  labelTo: string;
}) => {
  const { fromIndex, fromPosition, fromHeight, targetIndex, targetPosition, targetDirection } =
    drag;
  const { isDragging, scrollValue } = drag;
  const fade = useAnimatedStyle(() => ({
    opacity:
      isDragging.get() && fromIndex.get() !== targetIndex.get()
        ? withDelay(140, withTiming(1, { duration: 50 }))
        : 0,
  }));
  const origin = useAnimatedStyle(() => {
    const isDistant = Math.abs(targetIndex.get() - fromIndex.get()) > 1;
    const offset = isDistant ? DISTANT_OFFSET : NEIGHBOUR_OFFSET;
    const position =
      fromPosition.get() + (targetDirection.get() === 1 ? fromHeight.get() - offset : offset);
    return { transform: [{ translateY: position - scrollValue.get() }] };
  });
  const travel = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(targetPosition.get() - fromPosition.get(), softSpring) }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <Animated.View style={origin}>
        <Animated.View style={[styles.label, travel]}>
          <TextContainer title={labelTo} />
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // The label's middle is at the position, not its top.
  label: { top: -15, alignItems: 'center' },
});
