import { replaceEqualDeep } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

const isStructurallyEqual = (first: unknown, second: unknown) =>
  replaceEqualDeep(first, second) === first;

const matches = <Value>(states: Value | readonly Value[], value: Value) =>
  Array.isArray(states)
    ? states.some((state) => isStructurallyEqual(state, value))
    : states === value;

/** The value of the previous render; on the first render, the current one. */
export const usePrevious = <Value>(value: Value): Value => {
  const previous = useRef(value);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};

/** `fromState` may be a list: any of these states. */
type StateChange<Value> = { fromState: Value | readonly Value[]; toState: Value };

export const changeFromToState = <Value>(
  { fromState, toState }: StateChange<Value>,
  previousValue: Value,
  value: Value,
  callback: () => void,
) => {
  if (matches(fromState, previousValue) && value === toState) {
    callback();
  }
};

export const useChangeFromToEffect = <Value>(
  fromState: Value,
  toState: Value,
  value: Value,
  effect: () => void,
) => {
  const previousValue = usePrevious(value);
  useEffect(() => {
    if (previousValue === fromState && value === toState) {
      effect();
    }
  }, [previousValue, value, fromState, toState, effect]);
};

/**
 * Gives a checker that calls a function when the value has just changed from one state to another:
 *
 *     const onChange = useOnChangeFromToState(status);
 *     useEffect(() => onChange('loading', 'done', showReceipt));
 */
export const useOnChangeFromToState = <Value, Arguments extends unknown[] = []>(
  value: Value,
  args?: Arguments,
) => {
  const previousValue = usePrevious(value);
  return (
    fromState: Value | readonly Value[],
    toState: Value,
    callback: (...args: Arguments) => void,
  ) =>
    changeFromToState({ fromState, toState }, previousValue, value, () =>
      callback(...(args ?? ([] as unknown[] as Arguments))),
    );
};

/** The same, whatever the value was before. */
export const useOnChangeToState = <Value, Arguments extends unknown[] = []>(
  value: Value,
  args?: Arguments,
) => {
  const previousValue = usePrevious(value);
  return (toState: Value, callback: (...args: Arguments) => void) => {
    if (!isStructurallyEqual(previousValue, value) && value === toState) {
      callback(...(args ?? ([] as unknown[] as Arguments)));
    }
  };
};
