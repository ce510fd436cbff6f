import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableHighlight,
  type TouchableHighlightProps,
  View,
  type ViewStyle,
} from 'react-native';
import { isAndroid } from '~/base/config/deviceInfo';
import { BadgeFlag } from '~/ui/components/badges/BadgeFlag';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  type ButtonPlainSize,
  type ButtonPlainType,
  buttonPlainSizes,
  getSidePaddings,
  liftShadows,
  plainStyleByType,
} from './buttonPlainStyles';
import { ACTIVE_OPACITY_SUBTLE, DISABLED_OPACITY_SUBTLE } from './touchOpacities';
import { useSinglePress } from './useSinglePress';

/** As `padding`: two buttons share a line, also on small phones. */
export const BESIDE_ANOTHER = 12;

type ContentProps = {
  title?: string;
  type?: ButtonPlainType;
  size?: ButtonPlainSize;
  disabled?: boolean;
  uppercase?: boolean;
  icon?: IconN80Name;
  /** The two-letter code of a country or a market. */
  flagCountry?: string;
  elevated?: boolean;
  elevatedSubtle?: boolean;
  padding?: number;
  paddingLeft?: number;
  paddingRight?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type ButtonPlainProps = ContentProps &
  Omit<TouchableHighlightProps, 'children' | 'disabled'> & {
    /** Only looks like a button: something larger around it takes the presses. */
    viewButton?: boolean;
  };

const Lift = ({ shadow, color, radius }: { shadow: ViewStyle; color: string; radius: number }) => (
  <View
    style={[
      StyleSheet.absoluteFill,
      { borderRadius: radius, backgroundColor: colorScheme.staticColors.white.color },
      shadow,
    ]}
  >
    <View
      style={{
        flex: 1,
        borderRadius: radius,
        borderWidth: 1,
        // Android draws no shadow here.
        borderColor: isAndroid() ? colorScheme.foregroundColors.dark.shade2 : 'transparent',
        backgroundColor: color,
      }}
    />
  </View>
);

const ButtonPlainContent = ({
  title,
  type = 'secondary',
  size = 'normal',
  disabled = false,
  uppercase,
  icon,
  flagCountry,
  elevated = false,
  elevatedSubtle = false,
  buttonStyle,
  textStyle,
  ...paddings
}: ContentProps) => {
  const { color, backgroundColor, borderColor } = plainStyleByType(type);
  const { fontSize, height } = buttonPlainSizes[size];
  const isLifted = elevated || elevatedSubtle;
  const rowHeight = isLifted ? height + 2 : height;
  const opacity = disabled ? DISABLED_OPACITY_SUBTLE : 1;
  const sidePaddings = getSidePaddings({
    ...paddings,
    size,
    hasIcon: !!icon,
    hasFlag: !!flagCountry,
  });
  return (
    <View
      style={[
        { backgroundColor, borderColor, borderWidth: isLifted ? 0 : 1 },
        { borderRadius: rowHeight, opacity },
        buttonStyle,
      ]}
    >
      {elevated && (
        <Lift shadow={liftShadows.elevated} color={backgroundColor} radius={rowHeight} />
      )}
      {elevatedSubtle && (
        <Lift shadow={liftShadows.subtle} color={backgroundColor} radius={rowHeight} />
      )}
      <View style={[styles.row, { height: rowHeight, opacity }, sidePaddings]}>
        {flagCountry && (
          <View style={styles.flag}>
            <BadgeFlag country={flagCountry} size="extra-tiny" />
          </View>
        )}
        {icon && (
          <Icon80 name={icon} color={color} style={{ marginRight: size === 'small' ? 2 : 15 }} />
        )}
        <TextPlain
          text={title}
          fontSize={fontSize}
          fontWeight={size === 'large' && type !== 'light' ? 'bold' : 'normal'}
          color={color}
          uppercase={uppercase}
          accessibilityRole={undefined}
          style={[styles.title, textStyle]}
        />
      </View>
    </View>
  );
};

/** The pill for everything but the main action of a screen. */
export const ButtonPlain = ({
  title,
  type,
  size,
  disabled,
  uppercase,
  icon,
  flagCountry,
  elevated,
  elevatedSubtle,
  padding,
  paddingLeft,
  paddingRight,
  buttonStyle,
  textStyle,
  viewButton = false,
  style,
  onPress,
  ...touchableProps
}: ButtonPlainProps) => {
  const press = useSinglePress(onPress);
  const content = (
    <ButtonPlainContent
      {...{ title, type, size, disabled, uppercase, icon, flagCountry, elevated, elevatedSubtle }}
      {...{ padding, paddingLeft, paddingRight, buttonStyle, textStyle }}
    />
  );
  return viewButton ? (
    <View style={[styles.wrapper, style]}>{content}</View>
  ) : (
    <TouchableHighlight
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      underlayColor="transparent"
      {...touchableProps}
      disabled={disabled}
      onPress={press}
      style={[styles.wrapper, style]}
    >
      {/* The touchable changes the opacity of its child while it is pressed. */}
      <View>{content}</View>
    </TouchableHighlight>
  );
};

const styles = StyleSheet.create({
  wrapper: { backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  flag: { marginRight: 5 },
  title: { flexShrink: 1, textAlign: 'center' },
});
