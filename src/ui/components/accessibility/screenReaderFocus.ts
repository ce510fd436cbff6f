import { type RefObject, useEffect, useRef } from 'react';
import { screenReader } from '~/platform/screenReader/screenReader';
import { useScreenReaderStatus } from './ScreenReaderProvider';

export const screenReaderSetFocus = (element: RefObject<unknown>) => screenReader.setFocus(element);

/**
 * Moves the screen reader to an element once, as soon as it and what surrounds it are drawn; again when an
 * element that was hidden is shown.
 */
export const useSetScreenReaderFocusOnMount = (element: RefObject<unknown>, isShown = true) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const isDone = useRef(false);

  useEffect(() => {
    if (!isShown) {
      isDone.current = false;
    }
    if (!isShown || !isScreenReaderEnabled || isDone.current) {
      return;
    }
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => {
        isDone.current = true;
        screenReaderSetFocus(element);
      });
    });
    return () => cancelAnimationFrame(frame);
  }, [element, isShown, isScreenReaderEnabled]);
};
