import type { NumericKeyboardOptions } from '~/ui/components/form/numeric-keyboard/useNumericKeyboard';

/** Zero is never an answer; both bounds are. */
export const isSubmittable = (
  amount: number,
  {
    minValue = Number.NEGATIVE_INFINITY,
    maxValue = Number.POSITIVE_INFINITY,
  }: Pick<NumericKeyboardOptions, 'minValue' | 'maxValue'>,
) => amount !== 0 && amount >= minValue && amount <= maxValue;
