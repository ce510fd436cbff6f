import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { sleep } from '~/base/helpers/sleep';
import { runAnimation } from '~/ui/components/animation/runAnimation';
import { getSlotTransition, type SlotTransition } from './charSlotRules';
import type { CharSlotStatus } from './pinInputStatus';
import { createSlotValues, slotMotions } from './slotMotions';

type Options = {
  index: number;
  totalCharSlots: number;
  status: CharSlotStatus;
  onAnimationComplete: () => void;
};

/** Moves a dot whenever its status changes. */
export const useSlotTransitions = ({
  index,
  totalCharSlots,
  status,
  onAnimationComplete,
}: Options) => {
  const [values] = useState(createSlotValues);
  const previousStatus = useRef(status);
  const latest = useRef<SlotTransition>(undefined);
  const report = useEffectEvent(onAnimationComplete);

  useEffect(() => {
    const from = previousStatus.current;
    previousStatus.current = status;
    const transition = getSlotTransition({ from, to: status, index, totalCharSlots });
    if (!transition) {
      return;
    }
    // A digit can be typed while the dot still waits for its turn to appear.
    const isSuperseded = () => latest.current !== transition;
    const play = async () => {
      await sleep(transition.delay);
      for (const motion of transition.motions) {
        if (isSuperseded()) {
          return;
        }
        await runAnimation(slotMotions[motion](values));
      }
      if (transition.reports && !isSuperseded()) {
        report();
      }
    };
    latest.current = transition;
    void play();
  }, [status, index, totalCharSlots, values]);

  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );

  return values;
};
