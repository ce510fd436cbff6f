import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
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

const isFocusLost = () => {
  const { activeElement } = document;
  return activeElement === document.body || Boolean(activeElement?.closest('[inert]'));
};

/** Who uses the keyboard goes on where they left the view, unless they are elsewhere by now. */
const restoreFocus = (view: HTMLElement) => {
  const element = leftElements.get(view);
  leftElements.delete(view);
  requestAnimationFrame(() => {
    if (isFocusLost()) {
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

const isReadable = (heading: Element) =>
  heading.textContent !== '' && !heading.closest('[inert], [aria-hidden="true"]');

/** A screen's code and texts may still be on their way. */
const ARRIVAL_CHECKS = 5;
const ARRIVAL_INTERVAL = 300;

const findName = (view: Element) =>
  [...view.querySelectorAll('h1, h2, h3, [role="heading"]')].find(isReadable)?.textContent ??
  view.querySelector('[role="dialog"]')?.getAttribute('aria-label');

/** The focus itself goes to the view: many screens have their heading behind their content. */
const readFromStart = (view: HTMLElement, name?: string | null) => {
  if (name) {
    view.setAttribute('role', 'group');
    view.setAttribute('aria-label', name);
  }
  view.tabIndex = -1;
  view.style.outline = 'none';
  view.focus({ preventScroll: true });
  const forget = () => {
    for (const attribute of ['role', 'aria-label', 'tabindex']) {
      view.removeAttribute(attribute);
    }
  };
  view.addEventListener('blur', forget, { once: true });
};

/** Phones lead a screen reader to what has come up. In a browser it would stay silent. */
const leadToStart = (getView: () => unknown) => {
  let checks = 0;
  const timer = setInterval(() => {
    checks += 1;
    const view = getView();
    const name = view instanceof HTMLElement ? findName(view) : undefined;
    if (name || checks === ARRIVAL_CHECKS) {
      clearInterval(timer);
      if (view instanceof HTMLElement && isFocusLost()) {
        readFromStart(view, name);
      }
    }
  }, ARRIVAL_INTERVAL);
  return () => clearInterval(timer);
};

/**
 * In a browser `pointerEvents` doesn't do: a child that asks for touches gets them, and the keyboard
 * reaches everything that is drawn.
 */
export const useInert: UseInert = (isInert, isArrival = false) => {
  const shownView = useRef<unknown>(null);
  // An animated view hears of its first `ref` only.
  useLayoutEffect(() => setInert(shownView.current, isInert), [isInert]);
  useEffect(
    () => (isArrival && !isInert ? leadToStart(() => shownView.current) : undefined),
    [isArrival, isInert],
  );
  return useCallback(
    (view) => {
      shownView.current = view;
      setInert(view, isInert);
    },
    [isInert],
  );
};
