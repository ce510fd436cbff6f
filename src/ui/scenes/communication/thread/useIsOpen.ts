import { useEffect, useRef } from 'react';

/** Tells code that has waited for an answer whether the customer is still there to see it. */
export const useIsOpen = () => {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
};
