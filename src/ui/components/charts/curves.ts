/** Whether a line runs straight from point to point, or smoothly. */
export const AreaChartCurveInterpolation = { LINEAR: 'Linear', CURVED: 'Curved' } as const;
export type AreaChartCurveInterpolation =
  (typeof AreaChartCurveInterpolation)[keyof typeof AreaChartCurveInterpolation];

export type Point = { readonly x: number; readonly y: number };

/** The start, two control points and the end. */
type Piece = readonly [Point, Point, Point, Point];
export type Curve = readonly Piece[];

const pairUp = <Item>(items: readonly Item[]) =>
  items.slice(1).map((after, index) => [items[index] as Item, after] as const);

type Span = {
  readonly from: Point;
  readonly to: Point;
  readonly width: number;
  readonly slope: number;
};

const createSpan = ([from, to]: readonly [Point, Point]): Span => {
  const width = to.x - from.x;
  return { from, to, width, slope: (to.y - from.y) / width };
};

/** So flat between two spans that the line never runs beyond their ends: level where it turns. */
const getTangent = ([before, after]: readonly [Span, Span]) => {
  const average =
    (before.slope * after.width + after.slope * before.width) / (before.width + after.width);
  const signs = (before.slope < 0 ? -1 : 1) + (after.slope < 0 ? -1 : 1);
  return signs * Math.min(Math.abs(before.slope), Math.abs(after.slope), Math.abs(average) / 2);
};

/** The line through points that lie from left to right. */
export const createCurve = (
  points: readonly Point[],
  interpolation: AreaChartCurveInterpolation,
): Curve => {
  const spans = pairUp(points).map(createSpan);
  const tangents =
    interpolation === AreaChartCurveInterpolation.CURVED ? pairUp(spans).map(getTangent) : [];
  return spans.map(({ from, to, width, slope }, index) => {
    const before = tangents[index - 1];
    const after = tangents[index];
    const start = before ?? (after === undefined ? slope : (3 * slope - after) / 2);
    const end = after ?? (before === undefined ? slope : (3 * slope - before) / 2);
    const third = width / 3;
    return [
      from,
      { x: from.x + third, y: from.y + third * start },
      { x: to.x - third, y: to.y - third * end },
      to,
    ];
  });
};

export const createLevelCurve = (width: number, y: number) =>
  createCurve(
    [
      { x: 0, y },
      { x: width, y },
    ],
    AreaChartCurveInterpolation.LINEAR,
  );

const mixPoints = (from: Point, to: Point, progress: number): Point => {
  'worklet';
  return {
    x: from.x + (to.x - from.x) * progress,
    y: from.y + (to.y - from.y) * progress,
  };
};

/** Cuts a piece into several that draw the same line. */
const splitPiece = (piece: Piece, parts: number): Piece[] => {
  if (parts <= 1) {
    return [piece];
  }
  const [start, startControl, endControl, end] = piece;
  const cut = (from: Point, to: Point) => mixPoints(from, to, 1 / parts);
  const a = cut(start, startControl);
  const b = cut(startControl, endControl);
  const c = cut(endControl, end);
  const middle = cut(cut(a, b), cut(b, c));
  return [[start, a, cut(a, b), middle], ...splitPiece([middle, cut(b, c), c, end], parts - 1)];
};

const splitCurve = (curve: Curve, pieces: number): Curve =>
  curve.length >= pieces
    ? curve
    : curve.flatMap((piece, index) => {
        const countUpTo = (position: number) => Math.floor((position * pieces) / curve.length);
        return splitPiece(piece, countUpTo(index + 1) - countUpTo(index));
      });

/** Two lines in equally many pieces, so that one can turn into the other. */
export const matchCurves = (from: Curve, to: Curve) => {
  const pieces = Math.max(from.length, to.length);
  return { from: splitCurve(from, pieces), to: splitCurve(to, pieces) };
};

/** The line on the way from one to the other; both have equally many pieces. */
export const mixCurves = (from: Curve, to: Curve, progress: number): Curve => {
  'worklet';
  return progress === 1
    ? to
    : to.map((piece, index) => {
        const [a, b, c, d] = from[index] ?? piece;
        return [
          mixPoints(a, piece[0], progress),
          mixPoints(b, piece[1], progress),
          mixPoints(c, piece[2], progress),
          mixPoints(d, piece[3], progress),
        ];
      });
};

const toText = ({ x, y }: Point) => {
  'worklet';
  // A hundredth of a point can't be seen, and more digits make long paths slow.
  return `${Math.round(x * 100) / 100} ${Math.round(y * 100) / 100}`;
};

/** As SVG path. */
export const toLinePath = (curve: Curve) => {
  'worklet';
  let path = '';
  for (const [start, startControl, endControl, end] of curve) {
    path += `${path ? '' : `M${toText(start)}`}C${toText(startControl)} ${toText(endControl)} ${toText(end)}`;
  }
  return path;
};

/** What closes the area between the line and the baseline, after the path of the line. */
export const toAreaEnd = (curve: Curve, baseline: number) => {
  'worklet';
  const first = curve[0]?.[0];
  const last = curve[curve.length - 1]?.[3];
  return first && last
    ? `L${toText({ x: last.x, y: baseline })}L${toText({ x: first.x, y: baseline })}Z`
    : '';
};
