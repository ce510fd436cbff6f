import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ACTIVE_OPACITY_SUBTLE } from './touchOpacities';

type Props = Omit<TouchableOpacityProps, 'children' | 'onPress'> & {
  title?: string;
  active?: boolean;
  onPress?: () => void;
  activeBackgroundColor?: string;
  activeColor?: string;
  inactiveColor?: string;
  /** Between the title and the ends of its pill. */
  paddingHorizontal?: number;
};

/** One of a row of tabs; pressing the active one does nothing. */
export const TabButton = ({
  title,
  active = false,
  onPress,
  activeBackgroundColor = colorScheme.actionColors.action.bg.color,
  activeColor = colorScheme.actionColors.action.fg.color,
  inactiveColor = colorScheme.foregroundColors.dark.color,
  paddingHorizontal = 18,
  style,
  ...touchableProps
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    {...toAriaState({ selected: active })}
    activeOpacity={active ? 1 : ACTIVE_OPACITY_SUBTLE}
    {...touchableProps}
    onPress={() => {
      if (!active) {
        onPress?.();
      }
    }}
    style={[styles.touchable, style]}
  >
    <View
      style={[
        styles.pill,
        { paddingHorizontal, backgroundColor: active ? activeBackgroundColor : 'transparent' },
      ]}
    >
      <TextPlain
        text={title}
        fontSize={13}
        fontWeight={active ? 'bold' : 'normal'}
        color={active ? activeColor : inactiveColor}
        numberOfLines={1}
        adjustsFontSizeToFit
        accessibilityRole={undefined}
      />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  touchable: { height: 40 },
  pill: {
    flex: 1,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
