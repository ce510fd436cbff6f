/*
 * Keeps a list scrolling in steps while the finger is held near an edge. followFinger starts the
 * first step, and followScroll starts the next one when the list has arrived, so the list's scroll
 * events must reach it. The direction is read anew at each step, which is how the chain ends.
 */
import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { type AnimatedRef, scrollTo, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { isAndroid } from '~/base/config/deviceInfo';
import type { DragDropSegment } from './dragDropSegments';
import { getAutoScrollStep, isSameOffset, type ScrollDirection } from './getAutoScrollStep';
import type { DragDropState } from './useDragDropState';

/** How close to the top or bottom of the list a finger makes it scroll. */
const DRAG_AUTOSCROLL_THRESHOLD = 80;
const ANDROID_STEP_DELAY = 200;
/**
 * Stands for no step under way; it must stay more than 1 away from any offset the list can report.
 */
const NO_STEP = -1000;

type Options = {
  listRef: AnimatedRef<FlatList>;
  drag: DragDropState;
  segments: readonly DragDropSegment[];
  scrollheight: number;
  updateTargetValues: (segment: DragDropSegment) => void;
};

/** Scrolls row by row while a dragged row is held near the top or bottom of the list. */
export const useAutoScroll = ({
  listRef,
  drag,
  segments,
  scrollheight,
  updateTargetValues,
}: Options) => {
  const { scrollValue, viewHeight, isDragging } = drag;
  const autoScroll = useSharedValue<ScrollDirection>(0);
  const autoScrollTargetOffsetY = useSharedValue(NO_STEP);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const onlyAndroid = isAndroid();

  // Keeps a waiting step from running after the list is gone.
  useEffect(() => () => clearTimeout(pause.current), []);

  const scrollToPosition = () => {
    'worklet';
    const step = getAutoScrollStep({
      direction: autoScroll.get(),
      scrollValue: scrollValue.get(),
      viewHeight: viewHeight.get(),
      scrollheight,
      segments,
    });
    if (step) {
      // followScroll knows the arrival by this offset.
      autoScrollTargetOffsetY.set(step.offset);
      scrollTo(listRef, 0, step.offset, true);
      // The content moves under a finger that may be still, so the step itself names the new
      // target.
      updateTargetValues(step.segment);
    }
  };

  const scrollTimerAndroid = () => {
    pause.current = setTimeout(() => scheduleOnUI(scrollToPosition), ANDROID_STEP_DELAY);
  };

  return {
    followFinger: (y: number, isOutOfBounds: boolean) => {
      'worklet';
      const isAllowed = !isOutOfBounds && isDragging.get();
      let direction: ScrollDirection = 0;
      // With a view of 600, a y above 520 scrolls down and one below 80 scrolls up.
      if (isAllowed && y > viewHeight.get() - DRAG_AUTOSCROLL_THRESHOLD) {
        direction = 1;
      } else if (isAllowed && y < DRAG_AUTOSCROLL_THRESHOLD) {
        direction = -1;
      }
      const hasChanged = direction !== autoScroll.get();
      autoScroll.set(direction);
      // Without the check for a change, every small move of the finger would start another step.
      if (direction !== 0 && hasChanged) {
        scrollToPosition();
      }
    },
    followScroll: (offset: number) => {
      'worklet';
      if (!isSameOffset(offset, autoScrollTargetOffsetY.get())) {
        return;
      }
      // Cleared first, so that a second event at the same offset doesn't start a further step.
      autoScrollTargetOffsetY.set(NO_STEP);
      if (onlyAndroid) {
        // The timer belongs to the React Native thread; when it fires, the step goes back to the
        // UI thread.
        scheduleOnRN(scrollTimerAndroid);
      } else {
        scrollToPosition();
      }
    },
    stop: () => {
      'worklet';
      // A scroll under way still finishes, but the step after it finds direction 0 and does
      // nothing.
      autoScroll.set(0);
    },
  };
};
