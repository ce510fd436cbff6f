import { StyleSheet, TouchableHighlight, type TouchableHighlightProps, View } from 'react-native';
import { Icon112 } from '~/ui/components/icons/Icon112';
import type { IconN112Name } from '~/ui/components/icons/IconMapN112';
import { ACTIVE_OPACITY } from './touchOpacities';
import { useSinglePress } from './useSinglePress';

const sizes = { small: 38 } as const;
const TOUCH_MARGIN = 10;

type Props = Omit<TouchableHighlightProps, 'children'> & {
  name: IconN112Name;
  size?: keyof typeof sizes;
  color?: string;
};

/** An icon to press. It needs an `accessibilityLabel`. */
export const IconN112Button = ({
  name,
  size = 'small',
  color,
  disabled,
  style,
  onPress,
  ...touchableProps
}: Props) => (
  <TouchableHighlight
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY}
    underlayColor="transparent"
    hitSlop={TOUCH_MARGIN}
    {...touchableProps}
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={[styles.box, { width: sizes[size], height: sizes[size] }, style]}
  >
    <View>
      <Icon112 name={name} color={color} />
    </View>
  </TouchableHighlight>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
