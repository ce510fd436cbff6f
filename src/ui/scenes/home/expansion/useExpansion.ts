import { useRef, useState } from 'react';
import {
  type SharedValue,
  useAnimatedReaction,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { setThemedStatusBarStyle } from '~/ui/components/scene/statusBar';
import type { ModuleItem } from '~/ui/scenes/home/dashboard/moduleItems';

const openSpring = { damping: 86, stiffness: 800, mass: 2 };
const closeSpring = { damping: 86, stiffness: 1200, mass: 2.6 };
/** An open card that is dragged further down closes. */
const CLOSING_DRAG = 100;

type Phase = 'closed' | 'open' | 'closing';

type Values = {
  sharedElementIndex: SharedValue<number>;
  sharedElementOpenValuePrestine: SharedValue<number>;
  gestureValueY: SharedValue<number>;
};

export type Expansion = ReturnType<typeof useExpansion>;

/** Opens one card at a time, and closes it. */
export const useExpansion = ({
  sharedElementIndex,
  sharedElementOpenValuePrestine,
  gestureValueY,
}: Values) => {
  const startOffset = useSharedValue(0);
  const [phase, setPhase] = useState<Phase>('closed');
  const [openIndex, setOpenIndex] = useState<number>();
  // Two touches can be answered before the next drawing.
  const currentPhase = useRef<Phase>('closed');
  const enter = (next: Phase) => {
    currentPhase.current = next;
    setPhase(next);
  };

  const activate = ({ range, index }: ModuleItem) => {
    if (currentPhase.current === 'open') {
      return;
    }
    enter('open');
    setOpenIndex(index);
    startOffset.set(range[0]);
    sharedElementOpenValuePrestine.set(0);
    sharedElementIndex.set(index);
    sharedElementOpenValuePrestine.set(withSpring(1, openSpring));
    setThemedStatusBarStyle('dark');
  };

  const finishClosing = () => {
    sharedElementIndex.set(-1);
    enter('closed');
  };

  const close = () => {
    if (currentPhase.current !== 'open') {
      return;
    }
    enter('closing');
    setOpenIndex(undefined);
    setThemedStatusBarStyle('light');
    sharedElementOpenValuePrestine.set(
      withSpring(0, closeSpring, (isFinished) => {
        'worklet';
        // Otherwise a card is opening again.
        if (isFinished) {
          scheduleOnRN(finishClosing);
        }
      }),
    );
  };

  useAnimatedReaction(
    () => gestureValueY.get() > CLOSING_DRAG,
    (isFarEnough, wasFarEnough) => {
      if (isFarEnough && !wasFarEnough) {
        scheduleOnRN(close);
      }
    },
  );

  return { phase, openIndex, startOffset, activate, close };
};
