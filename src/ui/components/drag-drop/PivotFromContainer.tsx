/*
 * Draws the two edges of the picked-up row as pivots that stay on it while the list scrolls. The
 * shared values of the drag feed two springs, one for each edge, and at most one has 1 as its
 * goal: the edge on the finger's side.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';
import { DRAG_DROP_PIVOT_CONTAINER_HEIGHT, DragDropPivot } from './DragDropPivot';
import type { DragDropColorConfig } from './dragDropSegments';
import { pivotWaveSpringConfig } from './dragDropStyles';
import type { DragDropState } from './useDragDropState';

/** How far a pivot reaches over the row to which it belongs. */
export const DRAG_DROP_PIVOT_RECT_OFFSET = 10;

type Props = { colors: DragDropColorConfig; drag: DragDropState };

/** The edges of the row that was picked up. */
export const PivotFromContainer = ({ colors, drag }: Props) => {
  const { fromPosition, fromHeight, scrollValue, isDragging, targetDirection } = drag;
  // isDragging stays true when the finger comes back to the row, but targetDirection is 0 there,
  // so both springs head for 0.
  const upWave = useDerivedValue<number>(() =>
    withSpring(isDragging.get() && targetDirection.get() === -1 ? 1 : 0, pivotWaveSpringConfig),
  );
  const downWave = useDerivedValue<number>(() =>
    withSpring(isDragging.get() && targetDirection.get() === 1 ? 1 : 0, pivotWaveSpringConfig),
  );
  // The container ends at the row's top edge; the static `top` of 10 then pushes it over the row.
  const topEdge = useAnimatedStyle(() => ({
    transform: [
      { translateY: fromPosition.get() - scrollValue.get() - DRAG_DROP_PIVOT_CONTAINER_HEIGHT },
    ],
  }));
  // With a row at 180, 80 tall, and a scroll of 100, this gives 160, and the static `top` of -10
  // makes it 150.
  const bottomEdge = useAnimatedStyle(() => ({
    transform: [{ translateY: fromPosition.get() + fromHeight.get() - scrollValue.get() }],
  }));
  const look = { isActive: drag.isActive, colors };
  return (
    <>
      <Animated.View style={[styles.box, { top: DRAG_DROP_PIVOT_RECT_OFFSET }, topEdge]}>
        <DragDropPivot {...look} direction="up" activeDragAnimated={upWave} />
      </Animated.View>
      <Animated.View style={[styles.box, { top: -DRAG_DROP_PIVOT_RECT_OFFSET }, bottomEdge]}>
        <DragDropPivot {...look} direction="down" activeDragAnimated={downWave} />
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({ box: { position: 'absolute', width: '100%' } });
