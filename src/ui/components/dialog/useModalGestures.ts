/*
 * Turns a tap or a vertical pan into a call of `cancel`. The pan writes its travel into the drag
 * value it shares with the dialog's motion, and springs it to `height` or back to 0 when the
 * finger leaves.
 */
import { useExclusiveGestures, usePanGesture, useTapGesture } from 'react-native-gesture-handler';
import { withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type DialogMotion, enterSpring } from './useDialogMotion';

const MIN_CANCEL_TRAVEL = 100;

type Options = {
  motion: DialogMotion;
  height: number;
  enabled: boolean;
  cancel: () => void;
};

/** A tap beside the card and a drag down both cancel the modal. */
export const useModalGestures = ({ motion: { drag }, height, enabled, cancel }: Options) => {
  const tap = useTapGesture({ enabled, runOnJS: true, onActivate: cancel });
  const pan = usePanGesture({
    enabled,
    activeOffsetY: [-10, 10],
    onUpdate: ({ translationY }) => {
      drag.set(translationY);
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      // A drag of 120 that is moving up again at the end has a negative velocity, so the modal
      // stays.
      const isCancelled = !canceled && translationY >= MIN_CANCEL_TRAVEL && velocityY >= 0;
      drag.set(withSpring(isCancelled ? height : 0, enterSpring));
      if (isCancelled) {
        scheduleOnRN(cancel);
      }
    },
  });
  return useExclusiveGestures(pan, tap);
};
