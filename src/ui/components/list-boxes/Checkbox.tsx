import { useEffect } from 'react';
import {
  type Insets,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const CHECKBOX_SIZE_NORMAL = 38;
export const CHECKBOX_SIZE_SMALL = 23;

type CheckboxViewProps = {
  value: boolean;
  size?: 'normal' | 'small';
  style?: StyleProp<ViewStyle>;
};

export const CheckboxView = ({ value, size = 'normal', style }: CheckboxViewProps) => {
  const progress = useSharedValue(value ? 1 : 0);

  useEffect(() => {
    progress.set(withSpring(value ? 1 : 0, springConfig({ stiffness: 4600, damping: 1000 })));
  }, [progress, value]);

  // The tick appears late, and stays until half of the way back.
  const check = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0, 0.5, 1], value ? [0, 0.2, 1] : [0, 1, 1]),
  }));
  const fill = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 0.2, 1], [0.6, 0.6, 1]) }],
  }));

  const isNormal = size === 'normal';
  const diameter = isNormal ? CHECKBOX_SIZE_NORMAL : CHECKBOX_SIZE_SMALL;
  const { bg, fg } = colorScheme.actionColors.action;
  return (
    <View
      style={[
        styles.circle,
        { width: diameter, height: diameter, borderRadius: diameter / 2 },
        style,
      ]}
    >
      <View
        style={[
          styles.ring,
          { borderColor: colorScheme.foregroundColors.dark.shade5, borderRadius: diameter / 2 },
        ]}
      >
        <Animated.View style={[styles.check, check]}>
          <Animated.View style={[styles.fill, { backgroundColor: bg.color }, fill]} />
          <Icon80 name={isNormal ? 'checkmark' : 'checkmarkSmall'} color={fg.color} />
        </Animated.View>
      </View>
    </View>
  );
};

export type CheckboxProps = CheckboxViewProps & {
  /** Receives the new value. */
  onPress?: (value: boolean) => void;
  disabled?: boolean;
  hitSlop?: Insets;
  accessibilityLabel?: string;
};

const defaultHitSlop = { top: 10, right: 10, bottom: 10, left: 10 };

export const Checkbox = ({
  value,
  onPress,
  disabled = false,
  hitSlop = defaultHitSlop,
  accessibilityLabel,
  ...viewProps
}: CheckboxProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={accessibilityLabel}
    aria-checked={value}
    activeOpacity={1}
    disabled={disabled}
    hitSlop={hitSlop}
    onPress={() => onPress?.(!value)}
  >
    <CheckboxView {...viewProps} value={value} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  circle: { backgroundColor: colorScheme.staticColors.white.color },
  ring: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    // An empty box has nothing else by which it can be seen.
    backgroundColor: colorScheme.staticColors.lightgrey.color,
  },
  // Over the ring's border, which must not shine through.
  check: {
    position: 'absolute',
    top: -1,
    right: -1,
    bottom: -1,
    left: -1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 35 },
});
