import { useEffect } from 'react';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import type { DialogId } from './DialogOptions';

export const enterSpring = springConfig({ stiffness: 400, damping: 400 });
const exitSpring = springConfig({ stiffness: 250, damping: 400, mass: 4 });

/** By then nothing of a leaving dialog is to be seen. */
const EXIT_DURATION = 1000;

type Options = { id: DialogId; dismissed: boolean; onRemove: (id: DialogId) => void };

/**
 * How far a dialog has entered the screen, from 0 to 1, and how far it is dragged, in points. A
 * clock removes it, not the end of its animation: that may never come in a hidden browser tab.
 */
export const useDialogMotion = ({ id, dismissed, onRemove }: Options) => {
  const entry = useSharedValue(0);
  const drag = useSharedValue(0);

  useEffect(() => {
    if (!dismissed) {
      entry.set(withSpring(1, enterSpring));
      // It may come back while it is leaving, dragged off the screen.
      drag.set(withSpring(0, enterSpring));
      return;
    }
    entry.set(withSpring(0, exitSpring));
    const timer = setTimeout(() => onRemove(id), EXIT_DURATION);
    return () => clearTimeout(timer);
  }, [entry, drag, dismissed, id, onRemove]);

  return { entry, drag };
};

export type DialogMotion = ReturnType<typeof useDialogMotion>;
