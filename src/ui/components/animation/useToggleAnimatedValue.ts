import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';

type SpringParameters = { stiffness?: number; damping?: number; mass?: number };

/** A number that springs to 1 while the flag is set, and back to 0. */
export const useToggleAnimatedValue = (flag: boolean, springParameters?: SpringParameters) => {
  const [value] = useState(() => new Animated.Value(Number(flag)));
  const target = useRef(Number(flag));

  const springTo = useEffectEvent((toValue: number) => {
    Animated.spring(value, {
      stiffness: 500,
      damping: 60,
      mass: 5,
      ...springParameters,
      toValue,
      useNativeDriver: false,
    }).start();
  });

  useEffect(() => {
    const next = Number(flag);
    if (next === target.current) {
      return;
    }
    // However short a tap was, its whole effect is seen.
    value.setValue(target.current);
    target.current = next;
    springTo(next);
  }, [flag, value]);

  useEffect(() => () => value.setValue(target.current), [value]);

  return value;
};
