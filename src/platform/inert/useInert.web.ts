import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { leadBack, leadToArrival, rememberFocus } from './leadFocus';
import type { ArrivalTitle, UseArrival, UseInert } from './types';

const setInert = (view: unknown, isInert: boolean) => {
  if (view instanceof HTMLElement && view.inert !== isInert) {
    if (isInert) {
      rememberFocus(view);
    }
    view.inert = isInert;
  }
};

const useView = (isInert: boolean, isArrival: boolean, { titleId, name }: ArrivalTitle = {}) => {
  const shownView = useRef<unknown>(null);
  // An animated view hears of its first `ref` only.
  useLayoutEffect(() => setInert(shownView.current, isInert), [isInert]);
  useEffect(() => {
    const view = shownView.current;
    if (isInert || !(view instanceof HTMLElement)) {
      return undefined;
    }
    return isArrival ? leadToArrival(view, { titleId, name }) : leadBack(view);
  }, [isInert, isArrival, titleId, name]);
  return useCallback(
    (view: unknown) => {
      shownView.current = view;
      setInert(view, isInert);
    },
    [isInert],
  );
};

/**
 * In a browser `pointerEvents` doesn't do: a child that asks for touches gets them, and the keyboard
 * reaches everything that is drawn.
 */
export const useInert: UseInert = (isInert) => useView(isInert, false);

/** A browser leaves the focus behind, and says nothing. */
export const useArrival: UseArrival = (isHidden, title) => useView(isHidden, true, title);
