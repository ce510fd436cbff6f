/*
 * Draws the lower end of a card as a strip that shows only the lower part of a rounded cap. The
 * strip is moved and scaled in width but not in height, so the corners keep their height while
 * CardSegmentCenter stretches.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MODULE_BORDER_RADIUS } from '~/ui/scenes/home/modules/frame/dashboardLayout';

type Props = { scaleX: SharedValue<number>; translateY: SharedValue<number> };

/** The rounded lower end of a growing card. */
export const CardSegmentBottom = ({ scaleX, translateY }: Props) => {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: translateY.get() }, { scaleX: scaleX.get() }],
  }));
  const { color: backgroundColor } = colorScheme.mutedColors.mute2.bg;
  return (
    <Animated.View style={[styles.strip, place]}>
      <View style={[styles.cap, { backgroundColor }]} />
    </Animated.View>
  );
};

/**
 * With a radius of 16, for example, the cap is 32 high and begins at -15, so the strip shows its
 * last 17: one straight row, then the 16 with the round corners.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: MODULE_BORDER_RADIUS - 1,
    left: 0,
    right: 0,
    // One more than the cap, or a line shows where it meets the centre.
    height: MODULE_BORDER_RADIUS + 1,
    overflow: 'hidden',
  },
  cap: {
    height: 2 * MODULE_BORDER_RADIUS,
    marginTop: 1 - MODULE_BORDER_RADIUS,
    borderBottomLeftRadius: MODULE_BORDER_RADIUS,
    borderBottomRightRadius: MODULE_BORDER_RADIUS,
  },
});
