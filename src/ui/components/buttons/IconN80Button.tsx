import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { ACTIVE_OPACITY } from './touchOpacities';
import { useSinglePress } from './useSinglePress';

const sizes = { small: 44 } as const;

type Props = Omit<TouchableOpacityProps, 'children'> & {
  name: IconN80Name;
  size?: keyof typeof sizes;
  color?: string;
};

/** An icon to press. It needs an `accessibilityLabel`. */
export const IconN80Button = ({
  name,
  size = 'small',
  color,
  disabled = false,
  style,
  onPress,
  ...touchableProps
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY}
    {...touchableProps}
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={[
      styles.box,
      { width: sizes[size], height: sizes[size], opacity: disabled ? ACTIVE_OPACITY : 1 },
      style,
    ]}
  >
    <Icon80 name={name} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
