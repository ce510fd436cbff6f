import { useEffect, useEffectEvent, useRef } from 'react';
import type { UseHeldTouch } from './types';

/** A mouse that is let go further away than this didn't press anything. */
const PRESS_TRAVEL = 15;

const consume = (event: Event) => {
  if (event.cancelable) {
    event.preventDefault();
  }
  event.stopPropagation();
};

export const useHeldTouch: UseHeldTouch = (box, isHeld) => {
  const touched = useRef<EventTarget>(null);
  const startPoint = useRef({ x: 0, y: 0 });
  const isPress = useRef(true);

  const keepFromScrolling = useEffectEvent((event: Event) => {
    if (isHeld) {
      consume(event);
    }
  });
  const start = useEffectEvent(({ target, clientX, clientY }: PointerEvent) => {
    isPress.current = true;
    startPoint.current = { x: clientX, y: clientY };
    touched.current?.removeEventListener('touchmove', keepFromScrolling);
    touched.current = target;
    // A row that leaves the list while it is held goes on getting its touch; the box doesn't.
    target?.addEventListener('touchmove', keepFromScrolling, { passive: false });
  });
  // Gestures capture the pointer, so the row on which it went down gets a click wherever it goes up.
  const end = useEffectEvent(({ clientX, clientY }: PointerEvent) => {
    const { x, y } = startPoint.current;
    isPress.current = !isHeld && Math.hypot(clientX - x, clientY - y) <= PRESS_TRAVEL;
  });
  const ignoreRelease = useEffectEvent((event: Event) => {
    if (!isPress.current) {
      isPress.current = true;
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
