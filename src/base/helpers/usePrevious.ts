import { useEffect, useRef } from 'react';

/** The value of the previous render; on the first render, the current one. */
export const usePrevious = <Value>(value: Value): Value => {
  const previous = useRef(value);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};
