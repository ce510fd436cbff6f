import type { Point } from './curves';

/** Points at even distances over the whole width; a single one lies in the middle. */
export const spreadPoints = (positions: readonly number[], width: number): Point[] =>
  positions.map((y, index) => ({
    x: positions.length > 1 ? (index * width) / (positions.length - 1) : width / 2,
    y,
  }));
