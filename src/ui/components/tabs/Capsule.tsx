/*
 * Builds the highlight from a band and two half-round ends, which are moved and scaled by
 * transforms alone. The shared scroll offset, divided by the page width, becomes a position
 * counted in pages, and `getCapsuleShape` turns that into a centre and a reach. The outer view
 * travels to the centre, and inside it the band and the ends spread by the reach. Scrolling
 * therefore needs no render; only new cells, another width or another colour do.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { CAPSULE_HEIGHT, getCapsuleShape, type TabCell } from './capsuleGeometry';

const radius = CAPSULE_HEIGHT / 2;
/** The pieces overlap by a point on each side, so that no line shows between them. */
const endWidth = radius + 1;

type EndProps = { side: 'left' | 'right'; reach: SharedValue<number>; color: string };

const CapsuleEnd = ({ side, reach, color }: EndProps) => {
  const isLeft = side === 'left';
  const move = useAnimatedStyle(() => ({
    transform: [{ translateX: isLeft ? -reach.get() : reach.get() }],
  }));
  // The box clips a whole disc to one half: with a radius of 20 the left box covers -20 to 1
  // around the centre and the right one -1 to 20. A reach of 10 then moves them apart to -30 and
  // 30 at their outer edges.
  return (
    <Animated.View style={[styles.end, { left: isLeft ? -radius : -1 }, move]}>
      <View style={[styles.round, { left: isLeft ? 0 : -radius, backgroundColor: color }]} />
    </Animated.View>
  );
};

type Props = {
  targetScrollValue: SharedValue<number>;
  pageWidth: number;
  cells: readonly TabCell[];
  color: string;
};

/** The highlight behind the active tab. It only moves and stretches pieces of a fixed size. */
export const Capsule = ({ targetScrollValue, pageWidth, cells, color }: Props) => {
  const reach = useDerivedValue(
    () => getCapsuleShape(targetScrollValue.get() / pageWidth, cells).reach,
  );
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: getCapsuleShape(targetScrollValue.get() / pageWidth, cells).center }],
  }));
  // The band is laid out a page wide around 0, and scaling leaves its middle in place. A reach of
  // 10 on a page of 375 gives 20 / 375, so 20 points are filled between the ends; at a reach of 0
  // the band vanishes and the ends alone form a circle.
  const stretch = useAnimatedStyle(() => ({
    transform: [{ scaleX: (2 * reach.get()) / pageWidth }],
  }));
  return (
    <Animated.View style={[styles.center, place]}>
      <Animated.View
        style={[
          styles.band,
          { left: -pageWidth / 2, width: pageWidth, backgroundColor: color },
          stretch,
        ]}
      />
      <CapsuleEnd side="left" reach={reach} color={color} />
      <CapsuleEnd side="right" reach={reach} color={color} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  center: { position: 'absolute', top: 0, left: 0 },
  band: { position: 'absolute', top: 0, height: CAPSULE_HEIGHT },
  end: {
    position: 'absolute',
    top: 0,
    width: endWidth,
    height: CAPSULE_HEIGHT,
    overflow: 'hidden',
  },
  round: {
    position: 'absolute',
    width: CAPSULE_HEIGHT + 1,
    height: CAPSULE_HEIGHT,
    borderRadius: radius,
  },
});
