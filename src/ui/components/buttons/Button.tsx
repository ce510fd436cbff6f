import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableHighlight,
  type TouchableHighlightProps,
  View,
} from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ACTIVE_OPACITY, ACTIVE_OPACITY_SUBTLE, DISABLED_OPACITY } from './touchOpacities';
import { useSinglePress } from './useSinglePress';

export const BUTTON_HEIGHT_LARGE = 48;
export const BUTTON_HEIGHT_SMALL = 40;

type ButtonType = 'normal' | 'submit';
type ButtonTheme = 'light' | 'dark';

/** The colours of a button's text, border and background. */
export const styleByType = (type: ButtonType, colorTheme: ButtonTheme = 'dark', color?: string) => {
  const { action } = colorScheme.actionColors;
  const isLight = colorTheme === 'light';
  const baseColor = isLight ? colorScheme.staticColors.white.color : (color ?? action.bg.color);
  return type === 'submit'
    ? {
        backgroundColor: baseColor,
        borderColor: baseColor,
        color: isLight ? action.bg.color : action.fg.color,
      }
    : { backgroundColor: 'transparent', borderColor: baseColor, color: baseColor };
};

export type ButtonProps = Omit<TouchableHighlightProps, 'children'> & {
  title?: string;
  type?: ButtonType;
  size?: 'large' | 'small';
  colorTheme?: ButtonTheme;
  /** The base colour on a light background. */
  color?: string;
  icon?: IconN80Name;
  uppercase?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

export const Button = ({
  title,
  type = 'normal',
  size = 'large',
  colorTheme,
  color,
  icon,
  disabled = false,
  uppercase,
  textStyle,
  style,
  onPress,
  ...touchableProps
}: ButtonProps) => {
  const { color: textColor, ...boxColors } = styleByType(type, colorTheme, color);
  const pressedOpacity = type === 'submit' ? ACTIVE_OPACITY_SUBTLE : ACTIVE_OPACITY;
  const press = useSinglePress(onPress);
  return (
    <TouchableHighlight
      accessibilityRole="button"
      activeOpacity={disabled ? 1 : pressedOpacity}
      underlayColor="transparent"
      {...touchableProps}
      disabled={disabled}
      onPress={press}
      style={[styles.touchable, disabled && styles.disabled, style]}
    >
      <View style={[styles.box, styles[size], boxColors]}>
        {icon && <Icon80 name={icon} color={textColor} style={styles.icon} />}
        <TextPlain
          text={title}
          fontSize={14}
          color={textColor}
          uppercase={uppercase}
          accessibilityRole={undefined}
          style={[styles.title, textStyle]}
        />
      </View>
    </TouchableHighlight>
  );
};

/** A browser leaves percentages out when it fits a box to its text, and the text would wrap. */
const getSidePadding = (percentage: `${number}%`, inBrowsers: number) =>
  platformSelect<`${number}%` | number>({
    ios: percentage,
    android: percentage,
    web: inBrowsers,
  });

const styles = StyleSheet.create({
  touchable: { backgroundColor: 'transparent' },
  disabled: { opacity: DISABLED_OPACITY },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    paddingVertical: 10,
  },
  large: {
    height: BUTTON_HEIGHT_LARGE,
    borderRadius: BUTTON_HEIGHT_LARGE / 2,
    paddingHorizontal: getSidePadding('10%', 28),
  },
  small: {
    height: BUTTON_HEIGHT_SMALL,
    borderRadius: BUTTON_HEIGHT_SMALL / 2,
    paddingHorizontal: getSidePadding('6%', 20),
  },
  icon: { marginRight: 8 },
  title: { flexShrink: 1, textAlign: 'center' },
});
