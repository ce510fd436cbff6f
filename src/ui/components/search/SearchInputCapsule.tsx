import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { BADGE_SIZE_SMALL } from '~/ui/components/badges/badgeSizes';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { capsuleShadow } from './capsuleShadow';

type Props = {
  width: number;
  height: number;
  /** How far to the right the closed capsule lies. */
  startOffset: number;
  /** 0 for a disc, 1 for the whole capsule. */
  activeSearchAnimatedValue: SharedValue<number>;
};

/** A white disc that grows to the left. Its pieces only move and stretch, which phones draw fast. */
export const SearchInputCapsule = ({
  width,
  height,
  startOffset,
  activeSearchAnimatedValue: progress,
}: Props) => {
  const radius = height / 2;
  const backgroundColor = colorScheme.staticColors.white.color;
  const growth = width - height;

  const boxStyle = useAnimatedStyle(() => ({
    opacity: Math.min(1, progress.get() / 0.05),
    transform: [{ translateX: startOffset * (1 - progress.get()) }],
  }));
  const shadowStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const stretchStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: (growth / 2) * (1 - progress.get()) },
      { scaleX: Math.max(0, progress.get()) },
    ],
  }));
  const leftEndStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: growth * (1 - progress.get()) }],
  }));

  // The ends overlap the middle by a point, or a hairline would show between them.
  const end = { width: radius + 1, height };
  const disc = { width: height, height, borderRadius: radius, backgroundColor };
  return (
    <Animated.View style={[{ width, height }, boxStyle]}>
      <Animated.View style={[styles.shadow, shadowStyle, stretchStyle]} />
      <Animated.View style={[styles.end, styles.leftEnd, end, leftEndStyle]}>
        <View style={disc} />
      </Animated.View>
      <Animated.View
        style={[
          styles.center,
          { left: radius, width: growth, height, backgroundColor },
          stretchStyle,
        ]}
      />
      <View style={[styles.end, styles.rightEnd, end]}>
        <View style={disc} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    top: 1,
    left: 1,
    right: 1,
    bottom: 1,
    borderRadius: BADGE_SIZE_SMALL,
    backgroundColor: 'black',
    ...capsuleShadow,
  },
  end: { position: 'absolute', top: 0, overflow: 'hidden' },
  leftEnd: { left: 0, alignItems: 'flex-start' },
  rightEnd: { right: 0, alignItems: 'flex-end' },
  center: { position: 'absolute', top: 0 },
});
