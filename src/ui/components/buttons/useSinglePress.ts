import { useRef } from 'react';

/**
 * Ignores presses until the last one is answered, so that a payment, a signing or a way to another
 * screen is asked for once however fast somebody taps. A handler that returns no promise counts as
 * answered at the next frame.
 */
export const useSinglePress = <Event>(onPress?: ((event: Event) => unknown) | null) => {
  const isAnswering = useRef(false);
  if (!onPress) {
    return undefined;
  }
  return (event: Event) => {
    if (isAnswering.current) {
      return;
    }
    isAnswering.current = true;
    const release = () => {
      isAnswering.current = false;
    };
    try {
      const answer = onPress(event);
      if (answer instanceof Promise) {
        answer.then(release, release);
      } else {
        setTimeout(release, 16);
      }
    } catch (error) {
      release();
      throw error;
    }
  };
};
