import { useEffect, useEffectEvent, useRef } from 'react';
import type { UseHeldTouch } from './types';

const consume = (event: Event) => {
  if (event.cancelable) {
    event.preventDefault();
  }
  event.stopPropagation();
};

export const useHeldTouch: UseHeldTouch = (box, isHeld) => {
  const touched = useRef<EventTarget>(null);
  const wasHeld = useRef(false);

  const keepFromScrolling = useEffectEvent((event: Event) => {
    if (isHeld) {
      consume(event);
    }
  });
  const start = useEffectEvent(({ target }: Event) => {
    wasHeld.current = false;
    touched.current?.removeEventListener('touchmove', keepFromScrolling);
    touched.current = target;
    // A row that leaves the list while it is held goes on getting its touch; the box doesn't.
    target?.addEventListener('touchmove', keepFromScrolling, { passive: false });
  });
  const end = useEffectEvent(() => {
    wasHeld.current = isHeld;
  });
  const ignoreRelease = useEffectEvent((event: Event) => {
    if (wasHeld.current) {
      wasHeld.current = false;
      consume(event);
    }
  });

  useEffect(() => {
    if (isHeld) {
      // What browsers report of a long press: buttons no longer look pressed.
      touched.current?.dispatchEvent(new MouseEvent('contextmenu', { bubbles: true }));
    }
  }, [isHeld]);

  useEffect(() => {
    const element: unknown = box.current;
    if (!(element instanceof HTMLElement)) {
      return;
    }
    element.addEventListener('pointerdown', start, true);
    element.addEventListener('pointerup', end, true);
    element.addEventListener('click', ignoreRelease, true);
    return () => {
      touched.current?.removeEventListener('touchmove', keepFromScrolling);
      element.removeEventListener('pointerdown', start, true);
      element.removeEventListener('pointerup', end, true);
      element.removeEventListener('click', ignoreRelease, true);
    };
  }, [box]);
};
