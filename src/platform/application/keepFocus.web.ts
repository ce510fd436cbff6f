/** Milliseconds in which something else may come up and take the focus. */
const WAIT = 300;

/**
 * In browsers a control that is disabled for a moment, such as a button at work, loses the focus. It gets
 * it back if nobody has gone elsewhere.
 */
export const keepFocus = () => {
  let focused: EventTarget | null = null;
  document.addEventListener('focusin', ({ target }) => {
    focused = target;
  });
  const giveBack = (control: HTMLElement) => {
    if (control === focused && document.activeElement === document.body) {
      control.focus({ preventScroll: true });
    }
  };
  new MutationObserver((changes) => {
    const { target } = changes.find((change) => change.target === focused) ?? {};
    if (target instanceof HTMLElement && !target.matches(':disabled')) {
      setTimeout(() => giveBack(target), WAIT);
    }
  }).observe(document.body, { subtree: true, attributeFilter: ['disabled'] });
};
