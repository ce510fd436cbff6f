import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useWheelTranformStyle, type WheelPlace } from './useWheelTranformStyle';

type Props = WheelPlace & {
  index: number;
  itemHeight: number;
  color: string;
};

/** A tick mark under an option, or beyond the ends of the list. */
export const WheelSeperator = ({ index, itemHeight, color, ...place }: Props) => {
  const { itemWidth, shape } = place;
  const { seperatorIndexOffset } = shape;
  const transform = useWheelTranformStyle({
    ...place,
    itemPosition: itemWidth * (index - seperatorIndexOffset),
    offset: -itemWidth * seperatorIndexOffset,
  });
  return (
    <Animated.View style={[styles.slot, { width: itemWidth, height: itemHeight }, transform]}>
      <View style={[styles.mark, { backgroundColor: color }]} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  slot: { alignItems: 'center', justifyContent: 'flex-end' },
  mark: { width: 1, height: 8 },
});
