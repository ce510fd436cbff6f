import type { ArrivalTitle } from './types';

/** Where the focus was when a view became inert. */
const leftElements = new WeakMap<HTMLElement, HTMLElement>();

export const rememberFocus = (view: HTMLElement) => {
  const { activeElement } = document;
  // In a text field, the focus would bring a phone's keyboard up again.
  const isWanted =
    activeElement instanceof HTMLElement && !activeElement.matches('input, textarea');
  if (isWanted && view.contains(activeElement)) {
    leftElements.set(view, activeElement);
  }
};

/** Nobody is anywhere in particular while the focus is around the view, or where it can't be reached. */
const isFocusFree = (view: HTMLElement) => {
  const { activeElement } = document;
  return (
    !activeElement ||
    (activeElement !== view && activeElement.contains(view)) ||
    activeElement.closest('[inert]') !== null
  );
};

const findHeading = (area: Element | null) =>
  [...(area?.querySelectorAll('h1, h2, h3, [role="heading"]') ?? [])]
    .filter((heading) => !heading.closest('[inert], [aria-hidden="true"]'))
    .map((heading) => heading.getAttribute('aria-label') ?? heading.textContent)
    .find(Boolean);

/** For as long as an element has the focus, it has a name, which is read out. */
const focusAs = (name: string, view: HTMLElement) => {
  const attributes = { role: 'group', 'aria-label': name, tabindex: '-1' };
  for (const [attribute, value] of Object.entries(attributes)) {
    view.setAttribute(attribute, value);
  }
  view.style.outline = 'none';
  view.focus({ preventScroll: true });
  const forget = () => {
    for (const attribute of Object.keys(attributes)) {
      view.removeAttribute(attribute);
    }
  };
  view.addEventListener('blur', forget, { once: true });
};

/** What has come up and is still shown, the newest last. */
const shownArrivals = new Map<HTMLElement, ArrivalTitle>();

const focusStart = (view: HTMLElement, { titleId, name }: ArrivalTitle) => {
  const dialog = view.querySelector<HTMLElement>('[role="dialog"], [role="alertdialog"]');
  if (dialog) {
    dialog.tabIndex = -1;
    dialog.focus({ preventScroll: true });
    return;
  }
  const title = titleId ? document.getElementById(titleId) : null;
  const heading = findHeading(title) ?? findHeading(view) ?? name;
  // Not the heading itself: many screens have theirs behind their content, where Tab would go on.
  if (heading) {
    focusAs(heading, view);
  }
};

/** Leads who comes back, but finds gone what they left, such as the menu of what they have deleted. */
const focusShownArrival = (area: HTMLElement) => {
  const views = [...shownArrivals.keys()].filter((view) => area.contains(view));
  // A tab is around its screens.
  const view = views.findLast(
    (one) => !views.some((other) => other !== one && one.contains(other)),
  );
  if (view) {
    focusStart(view, shownArrivals.get(view) ?? {});
  }
};

/**
 * Whoever isn't elsewhere goes on where they left the view, or begins at the start of one that has come up.
 * What was pressed may lose the focus only later, and a screen's code and texts come when they come: until
 * somebody is in the view, each change of the page is a new chance.
 */
const leadIn = (view: HTMLElement, lead: (view: HTMLElement) => void) => {
  const tryToLead = () => {
    const leftElement = leftElements.get(view);
    if (isFocusFree(view)) {
      leftElement?.focus({ preventScroll: true });
    }
    if (isFocusFree(view)) {
      lead(view);
    }
    const { activeElement } = document;
    // What was left may soon go, such as the button that signs when all is signed.
    if (activeElement !== leftElement && view.contains(activeElement)) {
      stop();
      leftElements.delete(view);
    }
  };
  const observer = new MutationObserver(tryToLead);
  // Whoever has gone on by themselves is not led back.
  view.addEventListener('focusin', tryToLead);
  const stop = () => {
    observer.disconnect();
    view.removeEventListener('focusin', tryToLead);
  };
  observer.observe(document.body, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['inert'],
  });
  tryToLead();
  return stop;
};

/** For a view that can be reached again: does nothing for whoever hasn't been in it. */
export const leadBack = (view: HTMLElement) =>
  leftElements.has(view) ? leadIn(view, focusShownArrival) : undefined;

/** For a view that has come up. */
export const leadToArrival = (view: HTMLElement, title: ArrivalTitle) => {
  shownArrivals.set(view, title);
  const stopLeading = leadIn(view, () => focusStart(view, title));
  return () => {
    stopLeading();
    shownArrivals.delete(view);
  };
};
