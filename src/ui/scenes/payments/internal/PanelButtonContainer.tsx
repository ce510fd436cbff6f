import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { PAYMENT_BOX_ITEM_STANDARD_HEIGHT, styling } from '~/ui/components/layout/styling';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  onPress: () => unknown;
  backgroundColor?: string;
  selected: boolean;
  children: ReactNode;
  minHeight?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A box in a payment's panel that opens a screen in which its fields are typed. */
export const PanelButtonContainer = ({
  onPress,
  backgroundColor,
  selected,
  children,
  minHeight = PAYMENT_BOX_ITEM_STANDARD_HEIGHT,
  disabled = false,
  style,
}: Props) => {
  const frame = selected
    ? {
        borderWidth: styling.boxItemBorderWidth,
        borderColor: colorScheme.commonColors.payment.fg.color,
      }
    : styling.boxItemDropShadow;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toAriaState({ selected })}
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={disabled}
      onPress={useSinglePress(onPress)}
      style={[styles.touchable, style]}
    >
      <View style={[styles.box, { minHeight, backgroundColor }, frame]}>{children}</View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  touchable: { paddingHorizontal: 10 },
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 12 },
});
