import { useCallback } from 'react';
import type { UseInert } from './types';

/**
 * In a browser `pointerEvents` doesn't do: a child that asks for touches gets them, and the keyboard
 * reaches everything that is drawn.
 */
export const useInert: UseInert = (isInert) =>
  useCallback(
    (view) => {
      if (view instanceof HTMLElement) {
        view.inert = isInert;
      }
    },
    [isInert],
  );
