import { useEffect } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  active: boolean;
  onPress: () => void;
  color: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const SIZE = 10;
const fade = { duration: 200 };

/** A dot that is full for what the customer has marked as seen. */
export const MarkerBullet = ({ active, onPress, color, accessibilityLabel, style }: Props) => {
  const progress = useSharedValue(active ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(active ? 1 : 0, fade));
  }, [active, progress]);
  const full = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const toggle = useSinglePress(onPress);
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      {...toAriaState({ checked: active })}
      activeOpacity={1}
      hitSlop={20}
      onPress={toggle}
      style={[styles.bullet, style]}
    >
      <View style={[styles.layer, styles.ring]} />
      <Animated.View style={[styles.layer, { backgroundColor: color }, full]} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  bullet: { width: SIZE, height: SIZE },
  layer: { ...StyleSheet.absoluteFill, borderRadius: SIZE / 2 },
  ring: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colorScheme.foregroundColors.dark.shade5,
  },
});
