import { useCallback, useLayoutEffect, useRef } from 'react';
import type { UseInert } from './types';

/** Where the focus was when a view became inert. */
const leftElements = new WeakMap<HTMLElement, HTMLElement>();

const rememberFocus = (view: HTMLElement) => {
  const { activeElement } = document;
  // In a text field, the focus would bring a phone's keyboard up again.
  const isWanted =
    activeElement instanceof HTMLElement && !activeElement.matches('input, textarea');
  if (isWanted && view.contains(activeElement)) {
    leftElements.set(view, activeElement);
  }
};

/** Who uses the keyboard goes on where they left the view, unless they are elsewhere by now. */
const restoreFocus = (view: HTMLElement) => {
  const element = leftElements.get(view);
  leftElements.delete(view);
  requestAnimationFrame(() => {
    const { activeElement } = document;
    if (activeElement === document.body || activeElement?.closest('[inert]')) {
      element?.focus({ preventScroll: true });
    }
  });
};

const setInert = (view: unknown, isInert: boolean) => {
  if (!(view instanceof HTMLElement) || view.inert === isInert) {
    return;
  }
  if (isInert) {
    rememberFocus(view);
  }
  view.inert = isInert;
  if (!isInert && leftElements.has(view)) {
    restoreFocus(view);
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
