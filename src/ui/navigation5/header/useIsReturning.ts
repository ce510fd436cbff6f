import { useEffect, useState } from 'react';

const DOUBLE_TAP = 400;

/**
 * Whether a header has only now come out from under another one. The second tap of a double tap on the
 * way back would press what lies there, often the next way back.
 */
export const useIsReturning = (isOnTop: boolean) => {
  const [isSettled, setIsSettled] = useState(isOnTop);
  useEffect(() => {
    if (!isOnTop) {
      setIsSettled(false);
      return;
    }
    const timer = setTimeout(() => setIsSettled(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [isOnTop]);
  return isOnTop && !isSettled;
};
