import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MODULE_BORDER_RADIUS } from '~/ui/scenes/home/modules/frame/dashboardLayout';

type Props = { scaleX: SharedValue<number> };

/** The rounded upper end of a growing card. */
export const CardSegmentTop = ({ scaleX }: Props) => {
  const width = useAnimatedStyle(() => ({ transform: [{ scaleX: scaleX.get() }] }));
  const { color: backgroundColor } = colorScheme.mutedColors.mute2.bg;
  return (
    <Animated.View style={[styles.strip, width]}>
      <View style={[styles.cap, { backgroundColor }]} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: MODULE_BORDER_RADIUS,
    left: 0,
    right: 0,
    // One more than the cap, or a line shows where it meets the centre.
    height: MODULE_BORDER_RADIUS + 1,
    overflow: 'hidden',
  },
  cap: {
    height: 2 * MODULE_BORDER_RADIUS,
    borderTopLeftRadius: MODULE_BORDER_RADIUS,
    borderTopRightRadius: MODULE_BORDER_RADIUS,
  },
});
