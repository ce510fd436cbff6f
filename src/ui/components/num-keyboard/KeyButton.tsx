import { type ReactNode, useState } from 'react';
import {
  type AccessibilityRole,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { ACTIVE_OPACITY, DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

/** Browsers know no role for keys, and a key without a role is no control to a screen reader. */
const accessibilityRole = platformSelect<AccessibilityRole>({
  ios: 'keyboardkey',
  android: 'keyboardkey',
  web: 'button',
});

/** How far the circle of a pressed key reaches beyond the key. */
const CIRCLE_MARGIN = 6;

export type KeyButtonProps = Pick<
  TouchableOpacityProps,
  'onPress' | 'style' | 'testID' | 'accessibilityLabel'
> & { height: number; disabled?: boolean; children?: ReactNode };

/** One key, with a circle that appears under the finger. */
export const KeyButton = ({
  height,
  disabled = false,
  children,
  style,
  ...touchableProps
}: KeyButtonProps) => {
  const [isCircleShown, setIsCircleShown] = useState(false);
  const edge = height + 2 * CIRCLE_MARGIN;
  return (
    <TouchableOpacity
      {...touchableProps}
      accessibilityRole={accessibilityRole}
      activeOpacity={ACTIVE_OPACITY}
      disabled={disabled}
      onPressIn={() => setIsCircleShown(!disabled)}
      onPressOut={() => setIsCircleShown(false)}
      style={[styles.key, { height, opacity: disabled ? DISABLED_OPACITY : 1 }, style]}
    >
      <TransitionFade
        show={isCircleShown}
        durationIn={50}
        durationOut={200}
        style={[
          styles.circle,
          {
            width: edge,
            height: edge,
            borderRadius: edge,
            backgroundColor: colorScheme.foregroundColors.dark.shade2,
          },
        ]}
      />
      <View style={styles.label}>{children}</View>
    </TouchableOpacity>
  );
};

/** The place of a key that isn't there. */
export const KeyButtonPlaceholder = ({ height }: { height: number }) => (
  <View style={[styles.placeholder, { height }]} />
);

const styles = StyleSheet.create({
  key: { alignItems: 'center', justifyContent: 'center' },
  circle: { position: 'absolute' },
  label: {
    position: 'absolute',
    top: 1,
    right: 1,
    bottom: 1,
    left: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  placeholder: { width: '33.333%' },
});
