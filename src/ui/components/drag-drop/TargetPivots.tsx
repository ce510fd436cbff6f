import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { DragDropSegment } from './dragDropSegments';
import { PivotTargetContainer } from './PivotTargetContainer';
import { type DragDropState, UNDETERMINED_INDEX } from './useDragDropState';

/** So many rows can be closing their edges again while the finger moves on. */
const LONGEST_TRAIL = 5;

type Props = { segments: readonly DragDropSegment[]; drag: DragDropState };

/** Only the rows that the finger has just passed have edges to draw, however long the list is. */
export const TargetPivots = ({ segments, drag }: Props) => {
  const { targetIndex } = drag;
  const [trail, setTrail] = useState<readonly DragDropSegment[]>([]);

  const addTarget = (index: number) => {
    const segment = segments.find(({ draggableKey }) => draggableKey === index);
    if (segment) {
      setTrail((passed) =>
        [...passed.filter(({ draggableKey }) => draggableKey !== index), segment].slice(
          -LONGEST_TRAIL,
        ),
      );
    }
  };
  useAnimatedReaction(
    () => targetIndex.get(),
    (index, previous) => {
      if (index !== previous && index !== UNDETERMINED_INDEX) {
        scheduleOnRN(addTarget, index);
      }
    },
  );

  return trail.map((segment) => (
    <PivotTargetContainer key={segment.draggableKey} segment={segment} drag={drag} />
  ));
};
