import type { LinearScale } from './linearScale';

/** The round values of an axis, each with its distance from the top. */
export const calculateTickLayout = (scale: LinearScale, count: number) =>
  scale.getTicks(count).map((value) => ({ value, y: scale.toPosition(value) }));
