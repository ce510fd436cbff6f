import type { BackKey } from './types';

/**
 * Above the history entry that opened the page lie a few guards. The customer stays on the highest:
 * from there, quick presses don't leave the page before it has answered the first.
 */
const maximumGuards = 3;
type Guard = { guardHeight: number };
const getHeight = () => (history.state as Partial<Guard> | null)?.guardHeight ?? 0;

let highest = 0;
let isLeaving = false;
const listeners: (() => boolean)[] = [];

/** Browsers skip entries that a page adds by itself: each waits until the customer does something. */
const addGuard = () => {
  if (listeners.length > 0 && getHeight() === highest && highest < maximumGuards) {
    highest += 1;
    history.pushState({ guardHeight: highest } satisfies Guard, '');
  }
};

const askListeners = () => listeners.toReversed().some((onBack) => onBack());

/**
 * Moves in the history take effect later, and two under way disturb each other. So a press is answered
 * only when the page is back on its highest guard, and nothing else moves.
 */
const answerWayBack = () => {
  const height = getHeight();
  if (height < highest) {
    history.go(highest - height);
  } else if (isLeaving) {
    isLeaving = false;
    history.back();
  } else if (height > highest) {
    // The way forward, to guards of an earlier visit.
    highest = height;
  } else if (height > 0 && !askListeners()) {
    // In two steps: when no page was open before this one, the next press closes the window.
    isLeaving = true;
    highest = 0;
    history.go(-height);
  }
};

const answerEscape = ({ key, repeat, isComposing }: KeyboardEvent) => {
  if (key === 'Escape' && !repeat && !isComposing) {
    askListeners();
  }
};

const startWatching = () => {
  highest = getHeight();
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
