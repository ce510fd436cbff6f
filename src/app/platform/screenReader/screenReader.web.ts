import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  // A browser does not tell. "On" would change the whole app for everybody.
  isEnabled: async () => false,
  subscribe: () => () => undefined,
  setFocus({ current }) {
    if (!(current instanceof HTMLElement)) return;
    if (!current.hasAttribute('tabindex')) current.tabIndex = -1;
    current.focus();
  },
};
