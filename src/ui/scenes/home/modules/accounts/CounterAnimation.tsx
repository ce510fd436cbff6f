import { type ReactNode, useLayoutEffect, useReducer, useState } from 'react';
import { Animated, Easing } from 'react-native';

type Props = {
  startValue: number;
  endValue: number;
  /** In milliseconds. */
  duration?: number;
  children: (state: { value: number }) => ReactNode;
};

type CounterState = { counterValue: number; iterationValue: number };
type CounterAction = { type: 'SetCountValue' | 'SetCountEndValue'; value: number };

/** Each number shown is a text to lay out, so a running counter shows every third. */
const count = (state: CounterState, { type, value }: CounterAction): CounterState => {
  const iterationValue = state.iterationValue + 1;
  const isShown = type === 'SetCountEndValue' || iterationValue % 3 === 0;
  return { counterValue: isShown ? value : state.counterValue, iterationValue };
};

/** Counts up to a number. */
export const CounterAnimation = ({ startValue, endValue, duration = 3000, children }: Props) => {
  const [animatedNumber] = useState(() => new Animated.Value(startValue));
  const [{ counterValue }, dispatch] = useReducer(count, {
    counterValue: startValue,
    iterationValue: 0,
  });

  useLayoutEffect(() => {
    const id = animatedNumber.addListener(({ value }) =>
      dispatch({ type: 'SetCountValue', value }),
    );
    return () => animatedNumber.removeListener(id);
  }, [animatedNumber]);

  // Before anything is drawn: without a duration, only the end value is ever seen.
  useLayoutEffect(() => {
    const animation = Animated.timing(animatedNumber, {
      toValue: endValue,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    animation.start(() => dispatch({ type: 'SetCountEndValue', value: endValue }));
  }, [animatedNumber, endValue, duration]);

  return children({ value: counterValue });
};
