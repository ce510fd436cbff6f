import Svg, { Path } from 'react-native-svg';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { HEADER_DECORATION_HEIGHT } from './overviewMeasures';

const center = displayWidth / 2;
const foot = displayWidth * 0.46;
const bend = displayWidth * 0.21;

const outline = [
  `M0 40 L${center - foot} 40`,
  `C${center - bend} 40 ${center - bend} 0 ${center} 0`,
  `C${center + bend} 0 ${center + bend} 40 ${center + foot} 40`,
  `L${displayWidth} 40 L${displayWidth} 80 L0 80 Z`,
].join(' ');

/** The bump with which the part of the other banks begins. */
export const HeaderDecoration = ({ backgroundColor }: { backgroundColor: string }) => (
  <Svg width={displayWidth} height={HEADER_DECORATION_HEIGHT}>
    <Path d={outline} fill={backgroundColor} />
  </Svg>
);
