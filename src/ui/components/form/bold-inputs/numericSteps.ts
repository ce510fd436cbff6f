type Bounds = { step: number; min?: number; max?: number };

/** Of a text only the whole number at its start counts. */
export const parseValue = (value: number | string | undefined) =>
  typeof value === 'number' ? value : Number.parseInt(value || '0', 10);

export const stepDown = (value: number, { step, min = Number.NEGATIVE_INFINITY }: Bounds) =>
  Math.max(value - step, min);

export const stepUp = (value: number, { step, max = Number.POSITIVE_INFINITY }: Bounds) =>
  Math.min(value + step, max);
