import { useEffect, useRef } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { springConfig } from '~/ui/components/animation/springConfig';
import type { DialogMotion } from './useDialogMotion';

const MIN_DISMISS_TRAVEL = 50;
const SLIDE_OUT_DURATION = 200;

type Options = {
  motion: DialogMotion;
  dismissed: boolean;
  /** Where the sheet is dragged to leave, in points from its place. */
  exit: number;
  close: () => void;
};

/** The sheet follows a finger anywhere beside it, and is closed when it is dragged far enough. */
export const useSheetDrag = ({ motion: { drag }, dismissed, exit, close }: Options) => {
  const start = useSharedValue(0);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  // A sheet that was taken away meanwhile must not answer for the next one with its id.
  useEffect(() => {
    if (dismissed) {
      clearTimeout(closing.current);
    }
  }, [dismissed]);

  const closeWhenOut = () => {
    clearTimeout(closing.current);
    closing.current = setTimeout(close, SLIDE_OUT_DURATION);
  };

  return usePanGesture({
    enabled: !dismissed,
    minDistance: 0,
    onActivate: () => {
      start.set(drag.get());
    },
    onUpdate: ({ translationY }) => {
      drag.set(start.get() + translationY);
    },
    onDeactivate: ({ translationY, canceled }) => {
      if (!canceled && translationY * Math.sign(exit) > MIN_DISMISS_TRAVEL) {
        drag.set(withTiming(exit, { duration: SLIDE_OUT_DURATION }));
        scheduleOnRN(closeWhenOut);
      } else {
        drag.set(withSpring(0, springConfig()));
      }
    },
  });
};
