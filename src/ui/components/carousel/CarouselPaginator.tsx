import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type BulletProps = {
  index: number;
  scrollValue: SharedValue<number>;
  viewerWidth: number;
  color: string;
  onPress?: (index: number) => void;
};

const Bullet = ({ index, scrollValue, viewerWidth, color, onPress }: BulletProps) => {
  const dot = useAnimatedStyle(() => {
    const distance = Math.abs(scrollValue.get() / viewerWidth - index);
    return {
      opacity: interpolate(distance, [0, 1], [1, 0], Extrapolation.CLAMP),
      transform: [{ scale: interpolate(distance, [0, 1], [1, 0.2], Extrapolation.CLAMP) }],
    };
  });
  return (
    <TouchableOpacity
      disabled={!onPress}
      focusable={false}
      onPress={() => onPress?.(index)}
      hitSlop={{ top: 5, bottom: 5, left: 5 }}
      style={[styles.ring, { borderColor: color }]}
    >
      <Animated.View style={[styles.dot, { backgroundColor: color }, dot]} />
    </TouchableOpacity>
  );
};

type Props = {
  totalItems: number;
  /** The carousel's horizontal offset. */
  scrollValue: SharedValue<number>;
  viewerWidth: number;
  color?: string;
  onPress?: (index: number) => void;
};

/**
 * One bullet for each page; the page shown is filled. The keyboard and screen readers go to the pages
 * themselves.
 */
export const CarouselPaginator = ({
  totalItems,
  color = colorScheme.foregroundColors.dark.shade5,
  ...bulletProps
}: Props) => (
  <View aria-hidden style={styles.row}>
    {Array.from({ length: totalItems }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a bullet is its position
      <Bullet key={index} index={index} color={color} {...bulletProps} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  ring: {
    width: 9,
    height: 9,
    marginHorizontal: 3,
    borderRadius: 5,
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 7, height: 7, borderRadius: 5 },
});
