import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const rotations = { down: '0deg', up: '180deg', left: '90deg', right: '-90deg' };

type Props = {
  width: number;
  /** From the base to the tip. */
  length: number;
  color: string;
  direction?: keyof typeof rotations;
};

export const Triangle = ({ width, length, color, direction = 'down' }: Props) => (
  <View style={{ transform: [{ rotate: rotations[direction] }] }}>
    <Svg width={width} height={length}>
      <Path d={`M0 0 L${width} 0 L${width / 2} ${length} Z`} fill={color} />
    </Svg>
  </View>
);
