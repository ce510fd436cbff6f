import { useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  /** Of the item that is marked. */
  id: string;
  active: boolean;
  onPress: () => void;
  color: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const SIZE = 10;
/** Browsers know no `hitSlop`: the smallest target that everybody can hit. */
const TARGET_SIZE = 24;
const fade = { duration: 200 };

/** A dot that is full for what the customer has marked as seen. */
export const MarkerBullet = ({ id, active, onPress, color, accessibilityLabel, style }: Props) => {
  const progress = useSharedValue(active ? 1 : 0);
  const shownId = useRef(id);
  useLayoutEffect(() => {
    // A list uses its rows again: another item's mark must not fade in.
    const isOther = shownId.current !== id;
    shownId.current = id;
    const target = active ? 1 : 0;
    progress.set(isOther ? target : withTiming(target, fade));
  }, [id, active, progress]);
  const full = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const toggle = useSinglePress(onPress);
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      {...toAriaState({ checked: active })}
      activeOpacity={1}
      hitSlop={13}
      onPress={toggle}
      style={[styles.bullet, style]}
    >
      <View
        style={[styles.dot, styles.ring, { borderColor: colorScheme.foregroundColors.dark.shade5 }]}
      />
      <Animated.View style={[styles.dot, { backgroundColor: color }, full]} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  bullet: { width: TARGET_SIZE, height: TARGET_SIZE, margin: (SIZE - TARGET_SIZE) / 2 },
  dot: {
    position: 'absolute',
    top: (TARGET_SIZE - SIZE) / 2,
    left: (TARGET_SIZE - SIZE) / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
  },
  ring: {
    borderWidth: StyleSheet.hairlineWidth,
  },
});
