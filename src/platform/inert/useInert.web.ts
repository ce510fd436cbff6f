import { useCallback, useLayoutEffect, useRef } from 'react';
import type { UseInert } from './types';

const setInert = (view: unknown, isInert: boolean) => {
  if (view instanceof HTMLElement) {
    view.inert = isInert;
  }
};

/**
 * In a browser `pointerEvents` doesn't do: a child that asks for touches gets them, and the keyboard
 * reaches everything that is drawn.
 */
export const useInert: UseInert = (isInert) => {
  const shownView = useRef<unknown>(null);
  // An animated view hears of its first `ref` only.
  useLayoutEffect(() => setInert(shownView.current, isInert), [isInert]);
  return useCallback(
    (view) => {
      shownView.current = view;
      setInert(view, isInert);
    },
    [isInert],
  );
};
