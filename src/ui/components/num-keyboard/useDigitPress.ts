import { useRef } from 'react';

/** Milliseconds within which a second tap is no press of its own. */
const BOUNCE = 20;

/** Passes a press on at once, unless it follows the one before it too closely. */
export const useDigitPress = (onPress: (digit: string) => void) => {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return (digit: string) => {
    const now = performance.now();
    const isBounce = now - lastPress.current < BOUNCE;
    lastPress.current = now;
    if (!isBounce) {
      onPress(digit);
    }
  };
};
