const isTextField = (target: EventTarget | null) =>
  target instanceof Element && target.matches('input, textarea, select, [contenteditable]');

const isWithinReach = (element: Element) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert]');

const press = (event: KeyboardEvent) => {
  const isCommand = event.ctrlKey || event.altKey || event.metaKey;
  if (isCommand || event.isComposing || isTextField(event.target)) {
    return;
  }
  const keys = document.querySelectorAll<HTMLElement>(
    `[aria-keyshortcuts~="${CSS.escape(event.key)}"]`,
  );
  const click = new MouseEvent('click', { bubbles: true, cancelable: true });
  // A busy page hands over what was typed all together: the drawn keys would take it for a bounce.
  Object.defineProperty(click, 'timeStamp', { value: event.timeStamp });
  // What came last lies on top.
  [...keys].findLast(isWithinReach)?.dispatchEvent(click);
};

/** Whoever has a keyboard also types on the one that the app draws. */
export const pressDrawnKeys = () => addEventListener('keydown', press);
