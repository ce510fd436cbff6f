import { useLayoutEffect, useRef } from 'react';
import { useForm } from 'react-final-form';

const isSame = (first: unknown, second: unknown) =>
  first === second ||
  (first instanceof Date && second instanceof Date && first.getTime() === second.getTime());

/**
 * Defaults change while the customer fills the form: the bank's days arrive, or another receiver has
 * other dates. Fields that still have their default take the new one. The form library would start
 * anew instead, and forget what lies in closed panels.
 */
export const useDefaultValues = (defaults: object) => {
  const form = useForm('useDefaultValues');
  const previous = useRef<Readonly<Record<string, unknown>>>({ ...defaults });

  // Before the customer can change the fields again.
  useLayoutEffect(() => {
    const before = previous.current;
    const after: Readonly<Record<string, unknown>> = { ...defaults };
    previous.current = after;
    form.batch(() => {
      const values: Readonly<Record<string, unknown>> = { ...form.getState().values };
      for (const name of new Set([...Object.keys(before), ...Object.keys(after)])) {
        if (!isSame(before[name], after[name]) && isSame(values[name], before[name])) {
          form.change(name, after[name]);
        }
      }
    });
  }, [form, defaults]);
};
