import { Platform } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { springConfig } from '~/ui/components/animation/springConfig';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { type DragDropSegment, findItemByPosition } from './dragDropSegments';
import { type DragDropState, UNDETERMINED_INDEX } from './useDragDropState';

const LONG_PRESS_TIME = 400;
/** A finger this close to a side of the screen is beside the list. */
const DRAG_HORIZONTAL_BOUNDS_LIMIT = 14;
/** Between the finger and the label beside it. */
export const FINGER_GAP = 50;
const EDGE_MARGIN = 16;

const sideSpring = springConfig({ stiffness: 160, damping: 200 });

type Options = {
  drag: DragDropState;
  segments: readonly DragDropSegment[];
  updateTargetValues: (segment: DragDropSegment) => void;
  autoScroll: {
    followFinger: (y: number, isOutOfBounds: boolean) => void;
    stop: () => void;
  };
  onPickUp: (fromIndex: number) => void;
  /** Also called when nothing was dropped on anything: then the target is -1. */
  onRelease: (fromIndex: number, targetIndex: number) => void;
};

/** Picks a row up after a long press, follows the finger, and tells where the row was let go. */
export const useDragGesture = ({
  drag,
  segments,
  updateTargetValues,
  autoScroll,
  onPickUp,
  onRelease,
}: Options) =>
  usePanGesture({
    // Browsers still scroll the list. Said here, it survives a change of the gesture's settings.
    // @ts-expect-error Only the detector's types know it.
    touchAction: 'pan-y',
    activateAfterLongPress: LONG_PRESS_TIME,
    // In browsers, a distance of exactly the allowed one would pick the row up at once.
    minDistance: Platform.OS === 'web' ? Number.MAX_SAFE_INTEGER : undefined,
    onActivate: ({ x, y }) => {
      drag.targetDirection.set(0);
      drag.dragX.set(x);
      drag.outOfBounds.set(false);
      const segment = findItemByPosition(segments, y + drag.scrollValue.get());
      if (segment) {
        const { y0, y1, draggableKey } = segment;
        drag.fromHeight.set(y1 - y0);
        drag.fromPosition.set(y0);
        drag.fromIndex.set(draggableKey);
        drag.targetIndex.set(draggableKey);
        drag.targetPosition.set(y0);
        drag.isActive.set(true);
        scheduleOnRN(onPickUp, draggableKey);
      }
      // The labels start on the side that has more room.
      if (drag.dragXTouchSide.get() === 1 && x > displayWidth / 2) {
        drag.dragXTouchSide.set(-1);
      } else if (drag.dragXTouchSide.get() === -1 && x < displayWidth / 2) {
        drag.dragXTouchSide.set(1);
      }
    },
    onUpdate: ({ x, y }) => {
      if (!drag.isActive.get()) {
        return;
      }
      const isOutOfBounds =
        y > drag.viewHeight.get() ||
        y < 0 ||
        x < DRAG_HORIZONTAL_BOUNDS_LIMIT ||
        x > displayWidth - DRAG_HORIZONTAL_BOUNDS_LIMIT;
      drag.dragX.set(x);

      const dragTouchSideEdgeLimit = drag.fromLabelWidth.get() + FINGER_GAP + EDGE_MARGIN;
      if (drag.dragXTouchSide.get() === 1 && x > displayWidth - dragTouchSideEdgeLimit) {
        drag.dragXTouchSide.set(withSpring(-1, sideSpring));
      } else if (drag.dragXTouchSide.get() === -1 && x < dragTouchSideEdgeLimit) {
        drag.dragXTouchSide.set(withSpring(1, sideSpring));
      }

      const relativeDragPosition = y + drag.scrollValue.get();
      const segment = findItemByPosition(segments, relativeDragPosition);
      if (segment && segment.draggableKey !== drag.targetIndex.get()) {
        updateTargetValues(segment);
      }

      const fromPosition = drag.fromPosition.get();
      if (relativeDragPosition < fromPosition) {
        drag.targetDirection.set(-1);
        drag.isDragging.set(true);
      } else if (relativeDragPosition > fromPosition + drag.fromHeight.get()) {
        drag.targetDirection.set(1);
        drag.isDragging.set(true);
      } else {
        drag.targetDirection.set(0);
      }
      autoScroll.followFinger(y, isOutOfBounds);
      drag.outOfBounds.set(isOutOfBounds);
    },
    onDeactivate: () => {
      const wasActive = drag.isActive.get();
      const fromIndex = drag.fromIndex.get();
      const targetIndex = drag.outOfBounds.get() ? UNDETERMINED_INDEX : drag.targetIndex.get();
      drag.fromIndex.set(UNDETERMINED_INDEX);
      drag.targetIndex.set(UNDETERMINED_INDEX);
      drag.targetPosition.set(drag.fromPosition.get());
      drag.isDragging.set(false);
      drag.isActive.set(false);
      autoScroll.stop();
      if (wasActive) {
        scheduleOnRN(onRelease, fromIndex, targetIndex);
      }
    },
  });
