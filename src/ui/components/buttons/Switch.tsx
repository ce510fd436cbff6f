import { useEffect, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { springConfig } from '~/ui/components/animation/springConfig';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getDefaultSwitchColors, type SwitchColorConfig } from './switchColors';
import { DISABLED_OPACITY } from './touchOpacities';

type Props = {
  value?: boolean;
  /** Gets the wanted value; the switch turns when its owner passes that on. */
  onPress: (value: boolean) => void;
  disabled?: boolean;
  colorConfig?: SwitchColorConfig;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

const TOUCH_MARGIN = 15;

export const Switch = ({
  value = false,
  onPress,
  disabled = false,
  colorConfig = getDefaultSwitchColors(),
  style,
  ...touchableProps
}: Props) => {
  const [progress] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    const toValue = value ? 1 : 0;
    // Colours can't be animated by the phone's own driver.
    const animation = Animated.spring(progress, {
      ...springConfig({ damping: 20, stiffness: 230 }),
      toValue,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [progress, value]);

  const knobOffset = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 14] });
  const colorBetween = (off: string, on: string) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [off, on], extrapolate: 'clamp' });

  return (
    <View style={[styles.box, disabled && styles.disabled]}>
      <TouchableOpacity
        accessibilityRole="switch"
        aria-checked={value}
        activeOpacity={1}
        hitSlop={TOUCH_MARGIN}
        {...touchableProps}
        disabled={disabled}
        onPress={() => onPress(!value)}
        style={style}
      >
        <Animated.View
          style={[
            styles.track,
            {
              borderColor: colorScheme.staticColors.black.shade5,
              backgroundColor: colorBetween(
                colorConfig.backgroundColor,
                colorConfig.backgroundColorActive,
              ),
            },
          ]}
        >
          <Animated.View
            style={[
              styles.knob,
              {
                backgroundColor: colorBetween(colorConfig.tapColor, colorConfig.tapColorActive),
                transform: [{ translateX: knobOffset }],
              },
            ]}
          />
        </Animated.View>
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: 38, height: 24, alignItems: 'center' },
  disabled: { opacity: DISABLED_OPACITY },
  track: { width: 38, height: 24, borderRadius: 12, borderWidth: StyleSheet.hairlineWidth },
  knob: {
    position: 'absolute',
    // Positions count from within the border.
    top: 8 - StyleSheet.hairlineWidth,
    left: 8 - StyleSheet.hairlineWidth,
    width: 8,
    height: 8,
    borderRadius: 4,
  },
});
