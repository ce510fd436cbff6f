type Bounds = { step: number; min?: number; max?: number };

/** Of a text only the whole number at its start counts. */
export const parseValue = (value: number | string | undefined) =>
  typeof value === 'number' ? value : Number.parseInt(value || '0', 10);

/** Computers add fractions with a small error: 8.2 and -1 would be 7.199999999999999. */
const add = (value: number, step: number) => Number((value + step).toFixed(8));

export const stepDown = (value: number, { step, min = Number.NEGATIVE_INFINITY }: Bounds) =>
  Math.max(add(value, -step), min);

export const stepUp = (value: number, { step, max = Number.POSITIVE_INFINITY }: Bounds) =>
  Math.min(add(value, step), max);
