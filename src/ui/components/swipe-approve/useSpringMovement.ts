import { useEffect, useRef } from 'react';
import { type SharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { springConfig } from '~/ui/components/animation/springConfig';

/** It counts as arrived within a thousandth of its way: what follows a movement waits for that. */
export const swipeApproveSpring = springConfig({
  stiffness: 100,
  damping: 20,
  energyThreshold: 1e-6,
});

type Target = readonly [value: SharedValue<number>, target: number];

/**
 * Moves several values as one. Each movement ends exactly once, so that nothing waits for it for
 * good: when all of its values have arrived, or when the next movement or the control's end
 * interrupts it.
 */
export const useSpringMovement = () => {
  const endCurrent = useRef<(isInterrupted: boolean) => void>(undefined);

  const interrupt = () => endCurrent.current?.(true);

  useEffect(() => () => endCurrent.current?.(true), []);

  const move = (targets: readonly Target[], onEnd?: (isInterrupted: boolean) => void) => {
    interrupt();
    let moving = targets.length;
    const end = (isInterrupted: boolean) => {
      if (endCurrent.current === end) {
        endCurrent.current = undefined;
        onEnd?.(isInterrupted);
      }
    };
    const countArrival = () => {
      moving -= 1;
      if (moving === 0) {
        end(false);
      }
    };
    endCurrent.current = end;
    for (const [value, target] of targets) {
      value.set(
        withSpring(target, swipeApproveSpring, () => {
          'worklet';
          scheduleOnRN(countArrival);
        }),
      );
    }
  };

  return { move, interrupt };
};
