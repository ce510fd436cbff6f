/*
 * Draws upright grid lines over the full height; the positions are also the keys, so they must
 * differ from each other.
 */
import Svg, { Line } from 'react-native-svg';

type Props = { width: number; height: number; positions: readonly number[]; color: string };

/** An upright line at each position. */
export const AxisXSvg = ({ width, height, positions, color }: Props) => (
  <Svg width={width} height={height}>
    {positions.map((x) => (
      <Line key={x} x1={x} x2={x} y1={0} y2={height} stroke={color} />
    ))}
  </Svg>
);
