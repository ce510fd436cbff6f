import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { DRAG_DROP_SHADOW_IMAGE_HEIGHT, DragDropWave } from './DragDropWave';
import type { DragDropColorConfig } from './dragDropSegments';
import { withItemBackgroundColorSpring } from './dragDropStyles';
import { getPivotPath } from './getPivotPath';
import { PivotPoint } from './PivotPoint';

export const DRAG_DROP_PIVOT_CONTAINER_HEIGHT = 30;
const SHADOW_OFFSET = 16;

const AnimatedPath = Animated.createAnimatedComponent(Path);

type Props = {
  /** Where the edge bulges to. */
  direction: 'up' | 'down';
  /** How far it bulges, from 0 to 1. */
  activeDragAnimated: SharedValue<number>;
  isActive: SharedValue<boolean>;
  /** Of the row. */
  colors: DragDropColorConfig;
};

/** A row's edge that bulges out towards the finger. */
export const DragDropPivot = ({ direction, activeDragAnimated, isActive, colors }: Props) => {
  const isActiveAnimated = useDerivedValue(() => withItemBackgroundColorSpring(isActive.get()));
  const placement = useAnimatedStyle(() => {
    const open = activeDragAnimated.get();
    return {
      // A closed pivot would only hide what is on the row's edge.
      opacity: open > 0 ? 1 : 0,
      transform: [
        { translateY: direction === 'up' ? -open : open - 1 },
        { rotate: direction === 'up' ? '180deg' : '0deg' },
      ],
    };
  });
  const shadow = useAnimatedStyle(() => ({
    opacity: activeDragAnimated.get(),
    transform: [{ translateY: (30 - SHADOW_OFFSET) * activeDragAnimated.get() - 30 }],
  }));
  const band = useAnimatedProps(() => ({ d: getPivotPath(activeDragAnimated.get()) }));
  // Browsers can't animate the colour of a path, so one colour fades in over the other.
  const activeBand = useAnimatedProps(() => ({
    d: getPivotPath(activeDragAnimated.get()),
    fillOpacity: isActiveAnimated.get(),
    strokeWidth: activeDragAnimated.get(),
  }));

  return (
    <Animated.View style={[styles.pivot, placement]}>
      <View style={styles.shadowBox}>
        <Animated.View style={shadow}>
          <DragDropWave />
        </Animated.View>
      </View>
      {/* Without a box of its own, browsers draw it below the shadow. */}
      <View>
        <Svg width={2 * displayWidth} height={DRAG_DROP_PIVOT_CONTAINER_HEIGHT}>
          <AnimatedPath animatedProps={band} fill={colors.itemBackgroundColor} />
          <AnimatedPath
            animatedProps={activeBand}
            fill={colors.itemBackgroundColorActive}
            stroke={colorScheme.mutedColors.mute1.fg.shade2}
          />
        </Svg>
      </View>
      <View style={styles.point}>
        <PivotPoint activeDragAnimated={activeDragAnimated} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // Twice as wide as the list, since it follows the finger to both sides.
  pivot: {
    width: 2 * displayWidth,
    height: DRAG_DROP_PIVOT_CONTAINER_HEIGHT,
    marginLeft: -displayWidth / 2,
  },
  shadowBox: {
    position: 'absolute',
    width: '100%',
    height: DRAG_DROP_SHADOW_IMAGE_HEIGHT,
    overflow: 'hidden',
    alignItems: 'center',
    opacity: 0.6,
  },
  point: { position: 'absolute', top: 8, width: '100%', alignItems: 'center' },
});
