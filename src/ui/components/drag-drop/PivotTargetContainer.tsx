/*
 * Draws the edges of one possible target row, and opens the one that faces the picked-up row. The
 * segment gives fixed places in the list's content, and a single outer view moves both edges with
 * the scroll. When the target moves on, the springs run back to 0, which is seen only while the
 * component stays mounted.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';
import { DRAG_DROP_PIVOT_CONTAINER_HEIGHT, DragDropPivot } from './DragDropPivot';
import type { DragDropSegment } from './dragDropSegments';
import { pivotWaveSpringConfig } from './dragDropStyles';
import { DRAG_DROP_PIVOT_RECT_OFFSET } from './PivotFromContainer';
import type { DragDropState } from './useDragDropState';

type Props = { segment: DragDropSegment; drag: DragDropState };

/** The edges of a row on which another one may be dropped. */
export const PivotTargetContainer = ({ segment, drag }: Props) => {
  const { y0, y1, draggableKey: index, dragDropColorConfig } = segment;
  const { fromIndex, targetIndex, targetDirection, isDragging, scrollValue } = drag;
  const isTarget = useDerivedValue(() => targetIndex.get() === index);
  // Between neighbours there is no room for a bulge.
  const hasPivot = useDerivedValue(
    () => isDragging.get() && isTarget.get() && Math.abs(index - fromIndex.get()) > 1,
  );
  // The directions are the reverse of those in PivotFromContainer: with the finger below the
  // picked-up row, the target's top edge faces it. From row 2 to row 4 the distance is 2, so this
  // wave opens; on row 3 it stays shut.
  const upWave = useDerivedValue<number>(() =>
    withSpring(hasPivot.get() && targetDirection.get() === 1 ? 1 : 0, pivotWaveSpringConfig),
  );
  const downWave = useDerivedValue<number>(() =>
    withSpring(hasPivot.get() && targetDirection.get() === -1 ? 1 : 0, pivotWaveSpringConfig),
  );
  const scroll = useAnimatedStyle(() => ({ transform: [{ translateY: -scrollValue.get() }] }));

  // Active means being the target here, not that a drag is going on.
  const look = { isActive: isTarget, colors: dragDropColorConfig };
  // The container's lower end comes to lie 10 below the row's top edge.
  const topEdge = y0 + DRAG_DROP_PIVOT_RECT_OFFSET - DRAG_DROP_PIVOT_CONTAINER_HEIGHT;
  return (
    <Animated.View style={[styles.box, scroll]}>
      <Animated.View style={[styles.box, { top: topEdge }]}>
        <DragDropPivot {...look} direction="up" activeDragAnimated={upWave} />
      </Animated.View>
      <Animated.View style={[styles.box, { top: y1 - DRAG_DROP_PIVOT_RECT_OFFSET }]}>
        <DragDropPivot {...look} direction="down" activeDragAnimated={downWave} />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ box: { position: 'absolute', width: '100%' } });
