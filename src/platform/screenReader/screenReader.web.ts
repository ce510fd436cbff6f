import type { ScreenReader } from './types';

/** Milliseconds for which a text stays after it was taken up. Whoever reads on would meet it again. */
const MESSAGE_STAY = 5000;

let liveRegion: HTMLElement | undefined;

/** Browsers say what changes in such an element. It has to be there before its text is. */
const getLiveRegion = () => {
  if (!liveRegion) {
    liveRegion = document.createElement('div');
    liveRegion.id = 'announcements';
    liveRegion.setAttribute('aria-live', 'polite');
    liveRegion.style.cssText =
      'position:absolute;top:0;width:1px;height:1px;overflow:hidden;opacity:0;user-select:none';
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
    // What the keyboard reaches anyway must stay within its reach.
    if (current.tabIndex < 0) {
      current.tabIndex = -1;
    }
    current.focus();
  },
  announce(text) {
    const region = getLiveRegion();
    const message = document.createElement('p');
    message.textContent = text;
    setTimeout(() => region.append(message), 100);
    setTimeout(() => message.remove(), MESSAGE_STAY);
  },
};
