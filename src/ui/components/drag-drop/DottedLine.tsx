/*
 * Draws a vertical line of dashes, 3 drawn and 3 left out, in the middle of a strip whose width
 * `DragLineIndicator` shares.
 */
import Svg, { Line } from 'react-native-svg';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const DOTTED_LINE_WIDTH = 10;

export const DottedLine = ({ height }: { height: number }) => (
  <Svg width={DOTTED_LINE_WIDTH} height={height}>
    <Line
      x1={DOTTED_LINE_WIDTH / 2}
      y1={0}
      x2={DOTTED_LINE_WIDTH / 2}
      y2={height}
      stroke={colorScheme.mutedColors.mute1.fg.shade3}
      strokeWidth={2}
      strokeDasharray={[3, 3]}
    />
  </Svg>
);
