import type { BackKey } from './types';

/** Marks the second of the page's two history entries, on which the customer stays. */
const guard = { isBackGuard: true };
const isOnGuard = () => (history.state as Partial<typeof guard> | null)?.isBackGuard === true;

let wasOnGuard = false;
const listeners: (() => boolean)[] = [];

/** Browsers skip entries that a page adds by itself, so it waits until the customer does something. */
const addGuard = () => {
  if (listeners.length > 0 && !isOnGuard()) {
    history.pushState(guard, '');
    wasOnGuard = true;
  }
};

const askListeners = () => listeners.toReversed().some((onBack) => onBack());

const answerWayBack = () => {
  const hasLeftGuard = wasOnGuard && !isOnGuard();
  wasOnGuard = isOnGuard();
  if (!hasLeftGuard) {
    return;
  }
  if (askListeners()) {
    history.forward();
  } else {
    history.back();
  }
};

const answerEscape = ({ key, repeat, isComposing }: KeyboardEvent) => {
  if (key === 'Escape' && !repeat && !isComposing) {
    askListeners();
  }
};

const startWatching = () => {
  wasOnGuard = isOnGuard();
  addEventListener('pointerup', addGuard, true);
  addEventListener('keydown', addGuard, true);
  addEventListener('popstate', answerWayBack);
  // Text fields keep their keys to themselves.
  addEventListener('keydown', answerEscape, true);
};

let isWatching = false;

/**
 * The browser's way back serves as the key: it leaves the page only when nobody takes it. So does
 * Escape, which never leaves it.
 */
export const backKey: BackKey = {
  subscribe(onBack) {
    if (!isWatching) {
      isWatching = true;
      startWatching();
    }
    listeners.push(onBack);
    return () => {
      const index = listeners.indexOf(onBack);
      if (index >= 0) {
        listeners.splice(index, 1);
      }
    };
  },
};
