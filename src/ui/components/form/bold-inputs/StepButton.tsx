import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ACTIVE_OPACITY_SUBTLE, DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { BOLD_INPUT_HEIGHT, boldInputShadow } from './boldInputStyle';

type Props = {
  onPress: () => void;
  iconName: IconN80Name;
  color?: string;
  /** Makes the button a circle. */
  backgroundColor?: string;
  disabled?: boolean;
  hide?: boolean;
  accessibilityLabel?: string;
};

/** At either end of a bold input. */
export const StepButton = ({
  onPress,
  iconName,
  color,
  backgroundColor,
  disabled = false,
  hide = false,
  accessibilityLabel,
}: Props) => {
  const isInert = disabled || hide;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessible={!hide}
      aria-hidden={hide}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={isInert}
      onPress={onPress}
    >
      <View
        style={[
          styles.square,
          backgroundColor !== undefined && [styles.circle, boldInputShadow, { backgroundColor }],
          hide && styles.hidden,
        ]}
      >
        <Icon80 name={iconName} color={color} style={disabled && styles.disabled} />
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  square: {
    width: BOLD_INPUT_HEIGHT,
    height: BOLD_INPUT_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { borderRadius: BOLD_INPUT_HEIGHT / 2 },
  hidden: { opacity: 0 },
  disabled: { opacity: DISABLED_OPACITY },
});
