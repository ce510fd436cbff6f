import { useRef } from 'react';

/** Milliseconds within which a second tap on a key is no press of its own. */
const BOUNCE = 20;

/**
 * Passes a press on at once, unless the key has only bounced. What counts is when the key was
 * touched: a busy phone hands over the taps of a fast typist all together.
 */
export const useDigitPress = (onPress: (digit: string) => void) => {
  const last = useRef({ digit: '', time: 0 });
  return (digit: string, time: number) => {
    const isBounce = digit === last.current.digit && time - last.current.time < BOUNCE;
    last.current = { digit, time };
    if (!isBounce) {
      onPress(digit);
    }
  };
};
