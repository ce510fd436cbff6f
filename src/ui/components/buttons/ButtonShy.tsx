import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BUTTON_HEIGHT_SMALL } from './Button';
import { ACTIVE_OPACITY } from './touchOpacities';
import { useSinglePress } from './useSinglePress';

type Props = Omit<TouchableOpacityProps, 'style' | 'children'> & {
  title?: string;
  type?: 'normal' | 'action';
  color?: string;
  icon?: IconN80Name;
  iconRight?: IconN80Name;
  uppercase?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  paddingHorizontal?: number;
  /** Grows with a title of several lines. */
  autoHeight?: boolean;
};

/** A button that looks like a text. */
export const ButtonShy = ({
  title,
  type = 'normal',
  color = type === 'action'
    ? colorScheme.actionColors.action.bg.color
    : colorScheme.foregroundColors.dark.color,
  icon,
  iconRight,
  uppercase = false,
  textStyle,
  style,
  wrapperStyle,
  paddingHorizontal = 20,
  autoHeight,
  disabled = false,
  onPress,
  ...touchableProps
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={disabled ? 1 : ACTIVE_OPACITY}
    {...touchableProps}
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={[styles.touchable, disabled && styles.disabled, wrapperStyle]}
  >
    <View
      style={[
        styles.box,
        { height: autoHeight ? undefined : BUTTON_HEIGHT_SMALL, paddingHorizontal },
        style,
      ]}
    >
      {icon && <Icon80 name={icon} color={color} style={styles.iconLeft} />}
      <TextPlain
        text={title}
        fontSize={13}
        color={color}
        uppercase={uppercase}
        accessibilityRole={undefined}
        style={[styles.title, textStyle]}
      />
      {iconRight && <Icon80 name={iconRight} color={color} style={styles.iconRight} />}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  touchable: { backgroundColor: 'transparent' },
  disabled: { opacity: ACTIVE_OPACITY },
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  iconLeft: { marginRight: 2 },
  iconRight: { marginLeft: 2 },
  title: { flexShrink: 1, textAlign: 'center' },
});
