import { useEffect, useRef, useState } from 'react';
import { SwipeApproveState } from './SwipeApproveState';

type Options = {
  state: SwipeApproveState;
  disabled: boolean;
  startPending: () => void;
  onSwipeComplete?: () => unknown;
};

/**
 * Submits once, however fast a swipe or a press follows another: after the first, only a new state
 * opens the control again.
 */
export const useSwipeCompletion = ({ state, disabled, startPending, onSwipeComplete }: Options) => {
  const isIdle = state === SwipeApproveState.SWIPE_IDLE;
  // The second of two presses can come before the first is drawn.
  const isSubmitted = useRef(false);
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed && !isIdle) {
    setIsClosed(false);
  }

  useEffect(() => {
    if (!isIdle) {
      isSubmitted.current = false;
    }
  }, [isIdle]);

  const completeSwipe = () => {
    if (!isIdle || disabled || isSubmitted.current) {
      return;
    }
    isSubmitted.current = true;
    setIsClosed(true);
    startPending();
    return onSwipeComplete?.();
  };

  return { completeSwipe, canSwipe: isIdle && !isClosed };
};
