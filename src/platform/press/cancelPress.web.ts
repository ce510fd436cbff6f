import type { CancelPress } from './types';

export const cancelPress: CancelPress = () => {
  const swallow = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  // The browser sends the click in the same turn as the end of the drag.
  window.addEventListener('click', swallow, { capture: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
};
