/*
 * Draws level grid lines at the heights that calculateTickLayout gives, so labels laid out with
 * the same scale and tick count stand exactly on them.
 */
import Svg, { Line } from 'react-native-svg';
import { calculateTickLayout } from './calculateTickLayout';
import type { LinearScale } from './linearScale';

type Props = { width: number; height: number; yScale: LinearScale; ticks: number; color: string };

/** A level line for each round value. */
export const AxisYSvg = ({ width, height, yScale, ticks, color }: Props) => (
  <Svg width={width} height={height}>
    {calculateTickLayout(yScale, ticks).map(({ value, y }) => (
      <Line key={value} x1={0} x2={width} y1={y} y2={y} stroke={color} />
    ))}
  </Svg>
);
