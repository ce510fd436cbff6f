import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export const BOX_INPUT_DEFAULT_MARGIN_BOTTOM = 10;
export const BOX_INPUT_DEFAULT_MARGIN_HORIZONTAL = 10;

type Props = {
  children?: ReactNode;
  backgroundColor?: string;
  showDropShadow?: boolean;
  showBorder?: boolean;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The rounded box around the fields of a form. */
export const Box = ({
  children,
  backgroundColor = colorScheme.staticColors.white.color,
  showDropShadow = true,
  showBorder = false,
  borderColor = colorScheme.actionColors.action.bg.color,
  style,
  containerStyle,
}: Props) => (
  <View style={[styles.corners, { backgroundColor }, showDropShadow && styles.shadow, style]}>
    <View style={[styles.corners, { backgroundColor }, containerStyle]}>
      <View
        style={[
          StyleSheet.absoluteFill,
          styles.corners,
          showBorder && { borderWidth: 1, borderColor },
        ]}
      />
      {children}
    </View>
  </View>
);

export const BoxSingle = (props: Props) => <Box style={styles.margins} {...props} />;

const styles = StyleSheet.create({
  corners: { borderRadius: 12 },
  shadow: createDropShadow(
    {
      shadowColor: colorScheme.staticColors.black.color,
      shadowOffset: { width: 0, height: 3 },
      shadowRadius: 3.2,
      shadowOpacity: 0.1,
    },
    { elevation: 2 },
  ),
  margins: {
    marginBottom: BOX_INPUT_DEFAULT_MARGIN_BOTTOM,
    marginHorizontal: BOX_INPUT_DEFAULT_MARGIN_HORIZONTAL,
  },
});
