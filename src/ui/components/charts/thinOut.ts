import type { Point } from './curves';

/** Within it, no more than the lowest and the highest point can be told apart. */
const COLUMN_WIDTH = 2;

type Column = { readonly position: number; lowest: Point; highest: Point };

const toPoints = ({ lowest, highest }: Column) => {
  if (lowest === highest) {
    return [lowest];
  }
  return lowest.x < highest.x ? [lowest, highest] : [highest, lowest];
};

/**
 * The points that can be seen. Years of daily prices have several for each column of the screen, of
 * which only the lowest and the highest matter: without them a crash or a peak would be missing.
 */
export const thinOut = (points: readonly Point[]): readonly Point[] => {
  const [first, ...others] = points;
  const last = others.pop();
  if (!first || !last || points.length <= last.x - first.x) {
    return points;
  }
  const columns: Column[] = [];
  let column: Column | undefined;
  for (const point of others) {
    const position = Math.floor(point.x / COLUMN_WIDTH);
    if (column?.position !== position) {
      column = { position, lowest: point, highest: point };
      columns.push(column);
    }
    column.lowest = point.y < column.lowest.y ? point : column.lowest;
    column.highest = point.y > column.highest.y ? point : column.highest;
  }
  return [first, ...columns.flatMap(toPoints), last];
};
