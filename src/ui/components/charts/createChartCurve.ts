import {
  type AreaChartCurveInterpolation,
  type Curve,
  createCurve,
  createLevelCurve,
  type Point,
} from './curves';
import { thinOut } from './thinOut';

type Options = {
  points: readonly Point[];
  width: number;
  height: number;
  curveInterpolation: AreaChartCurveInterpolation;
};

/** The line of a chart; without two points to join, a level one. */
export const createChartCurve = ({ points, width, height, curveInterpolation }: Options): Curve =>
  points.length < 2
    ? createLevelCurve(width, height / 2)
    : createCurve(thinOut(points), curveInterpolation);
