export type Interval = readonly [number, number];

/** Places values between two positions, and knows round values among them. */
export type LinearScale = {
  readonly toPosition: (value: number) => number;
  /** About as many round values as asked for, the lowest first. */
  readonly getTicks: (count: number) => readonly number[];
};

const roundFactors = [
  { from: Math.sqrt(50), factor: 10 },
  { from: Math.sqrt(10), factor: 5 },
  { from: Math.SQRT2, factor: 2 },
];

/** A distance between round values: 1, 2 or 5 times a power of ten. */
const getStep = ([low, high]: Interval, count: number) => {
  const exact = (high - low) / count;
  const power = 10 ** Math.floor(Math.log10(exact));
  const factor = roundFactors.find(({ from }) => exact / power >= from)?.factor ?? 1;
  const step = power * factor;
  // As a quotient of whole numbers a tick has no noise: 3 / 10, but 3 * 0.1 = 0.30000000000000004.
  const parts = Math.round(1 / step);
  return step < 1
    ? { step, toValue: (index: number) => index / parts }
    : { step, toValue: (index: number) => index * step };
};

const toWholeSteps = ([low, high]: Interval, step: number): Interval => [
  // A value that is a whole step but for its last binary digit counts as one.
  Math.ceil(low / step - 1e-9),
  Math.floor(high / step + 1e-9),
];

export const getTicks = (domain: Interval, count: number): readonly number[] => {
  const [low, high] = domain;
  if (count <= 0) {
    return [];
  }
  if (low === high) {
    return [low];
  }
  const { step, toValue } = getStep(domain, count);
  const [first, last] = toWholeSteps(domain, step);
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) =>
    toValue(first + index),
  );
};

/** Moves both ends outwards to round values. */
export const widenToRoundEnds = (domain: Interval): Interval => {
  let [low, high] = domain;
  let lastStep: number | undefined;
  for (let attempt = 0; low < high && attempt < 10; attempt += 1) {
    const { step, toValue } = getStep([low, high], 10);
    if (step === lastStep) {
      return [low, high];
    }
    low = toValue(Math.floor(low / step + 1e-9));
    high = toValue(Math.ceil(high / step - 1e-9));
    lastStep = step;
  }
  return domain;
};

export const createLinearScale = (domain: Interval, range: Interval): LinearScale => {
  const [low, high] = domain;
  const [start, end] = range;
  return {
    toPosition: (value) =>
      low === high ? (start + end) / 2 : start + ((value - low) / (high - low)) * (end - start),
    getTicks: (count) => getTicks(domain, count),
  };
};

export const getExtent = (values: readonly number[]): Interval => {
  let low = values[0] ?? 0;
  let high = low;
  for (const value of values) {
    low = Math.min(low, value);
    high = Math.max(high, value);
  }
  return [low, high];
};
