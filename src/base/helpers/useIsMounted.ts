import { useEffect, useRef } from 'react';

/** Tells, whenever it is asked, whether the component is still there to hear of an answer. */
export const useIsMounted = () => {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
};
