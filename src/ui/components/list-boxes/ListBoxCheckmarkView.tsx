import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CHECKBOX_SIZE_NORMAL, Checkbox, type CheckboxProps } from './Checkbox';
import { LIST_BOX_BORDER_RADIUS, LIST_BOX_STANDARD_PADDING } from './listBoxMeasures';

type Props = Pick<CheckboxProps, 'onPress' | 'hitSlop' | 'accessibilityLabel'> & {
  children?: ReactNode;
  active: boolean;
  style?: StyleProp<ViewStyle>;
  checkboxStyle?: StyleProp<ViewStyle>;
  hideCheckmark?: boolean;
  disabled?: boolean;
  /** Placed by itself over the content. */
  renderRight?: () => ReactNode;
  /** In place of the checkbox. */
  icon?: IconN80Name;
};

/** The content of a list box that can be chosen: a border shows it. */
export const ListBoxCheckmarkView = ({
  children,
  active,
  style,
  checkboxStyle,
  hideCheckmark = true,
  disabled = false,
  onPress,
  renderRight,
  icon,
  hitSlop,
  accessibilityLabel,
}: Props) => {
  const border = useSharedValue(active ? 1 : 0);

  useEffect(() => {
    border.set(withTiming(active ? 1 : 0, { duration: 160 }));
  }, [border, active]);

  const borderStyle = useAnimatedStyle(() => ({ opacity: border.get() }));
  return (
    <View style={[styles.content, style]}>
      <Animated.View
        style={[
          styles.border,
          { borderColor: colorScheme.actionColors.action.bg.color },
          borderStyle,
        ]}
      />
      <View style={styles.row}>
        {hideCheckmark ? null : (
          <Checkbox
            value={active}
            onPress={disabled ? undefined : onPress}
            style={checkboxStyle}
            hitSlop={hitSlop}
            accessibilityLabel={accessibilityLabel}
          />
        )}
        {icon && hideCheckmark ? (
          <View style={styles.icon}>
            <Icon80 name={icon} />
          </View>
        ) : null}
        {children}
      </View>
      {renderRight?.()}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, paddingLeft: LIST_BOX_STANDARD_PADDING },
  border: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderRadius: LIST_BOX_BORDER_RADIUS,
    pointerEvents: 'none',
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: CHECKBOX_SIZE_NORMAL, alignItems: 'center' },
});
