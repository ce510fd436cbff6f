import type { ScreenReader } from './types';

let liveRegion: HTMLElement | undefined;

/** Browsers say what changes in such an element. It has to be there before its text is. */
const getLiveRegion = () => {
  if (!liveRegion) {
    liveRegion = document.createElement('div');
    liveRegion.setAttribute('aria-live', 'polite');
    liveRegion.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;opacity:0';
    document.body.append(liveRegion);
  }
  return liveRegion;
};

export const screenReader: ScreenReader = {
  // A browser does not tell. "On" would change the whole app for everybody.
  isEnabled: async () => false,
  subscribe: () => () => undefined,
  setFocus({ current }) {
    if (!(current instanceof HTMLElement)) {
      return;
    }
    if (!current.hasAttribute('tabindex')) {
      current.tabIndex = -1;
    }
    current.focus();
  },
  announce(text) {
    const region = getLiveRegion();
    // The same text twice would be no change.
    region.textContent = '';
    setTimeout(() => {
      region.textContent = text;
    }, 100);
  },
};
