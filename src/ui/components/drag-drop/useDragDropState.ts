import { useSharedValue } from 'react-native-reanimated';
import { displayWidth } from '~/ui/components/layout/displaySize';
import type { ScrollDirection } from './getAutoScrollStep';

export const UNDETERMINED_INDEX = -1;
/** Far above the list, where nothing is seen. */
export const UNDETERMINED_FROM_POSITION = -1000;

/** All that is known of a drag. Only the thread that draws changes it. */
export const useDragDropState = () => {
  /** The row that was picked up, and its place. */
  const fromIndex = useSharedValue(UNDETERMINED_INDEX);
  const fromPosition = useSharedValue(UNDETERMINED_FROM_POSITION);
  const fromHeight = useSharedValue(0);
  /** The row on which it would be dropped. */
  const targetIndex = useSharedValue(UNDETERMINED_INDEX);
  const targetPosition = useSharedValue(0);
  /** Where the finger is, seen from the row that was picked up: -1 is above it, 1 below. */
  const targetDirection = useSharedValue<ScrollDirection>(0);
  const isActive = useSharedValue(false);
  /** The finger has left the row that was picked up. */
  const isDragging = useSharedValue(false);
  const outOfBounds = useSharedValue(true);
  const scrollValue = useSharedValue(0);
  const viewHeight = useSharedValue(0);
  const dragX = useSharedValue(displayWidth / 2);
  /** On which side of the finger the labels are, where it doesn't hide them: 1 is the right. */
  const dragXTouchSide = useSharedValue(-1);
  const fromLabelWidth = useSharedValue(0);

  return {
    fromIndex,
    fromPosition,
    fromHeight,
    targetIndex,
    targetPosition,
    targetDirection,
    isActive,
    isDragging,
    outOfBounds,
    scrollValue,
    viewHeight,
    dragX,
    dragXTouchSide,
    fromLabelWidth,
  };
};

export type DragDropState = ReturnType<typeof useDragDropState>;
