import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { cardShadow } from '~/ui/components/scene/BoxBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  LIST_BOX_BORDER_RADIUS,
  LIST_BOX_HORIZONTAL_MARGIN,
  LIST_BOX_VERTICAL_MARGIN,
} from './listBoxMeasures';

export type ListBoxBackgroundProps = {
  children?: ReactNode;
  disabled?: boolean;
  backgroundColor?: string;
  showDropShadow?: boolean;
  /** A border in place of a background. */
  outline?: boolean;
  dashedOutline?: boolean;
  /** Of the border. */
  color?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

/** A card that stands for one entry of a list. */
export const ListBoxBackground = ({
  children,
  disabled = false,
  backgroundColor = colorScheme.staticColors.white.color,
  showDropShadow = true,
  outline = false,
  dashedOutline = false,
  color = colorScheme.foregroundColors.dark.shade2,
  height = 100,
  style,
}: ListBoxBackgroundProps) => {
  const fill = { backgroundColor: outline ? 'transparent' : backgroundColor };
  return (
    <View style={[styles.frame, { height, opacity: disabled ? DISABLED_OPACITY : 1 }]}>
      <View
        style={[
          styles.box,
          fill,
          { borderStyle: dashedOutline ? 'dashed' : 'solid' },
          showDropShadow && !disabled && !outline && cardShadow,
          (outline || disabled) && { borderWidth: 1, borderColor: color },
          style,
        ]}
      >
        <View style={[styles.content, fill]}>{children}</View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: {
    marginHorizontal: LIST_BOX_HORIZONTAL_MARGIN,
    marginVertical: LIST_BOX_VERTICAL_MARGIN,
  },
  box: { flex: 1, borderRadius: LIST_BOX_BORDER_RADIUS },
  content: { flex: 1, borderRadius: LIST_BOX_BORDER_RADIUS },
});
