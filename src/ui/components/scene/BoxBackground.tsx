import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  children?: ReactNode;
  backgroundColor?: string;
  showDropShadow?: boolean;
  /** Transparent; the caller adds the line through `style`. */
  outline?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Lifts a white card off its background. */
export const cardShadow = createDropShadow(
  {
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 4,
    shadowOpacity: 0.16,
  },
  { elevation: 2 },
);

export const BoxBackground = ({
  children,
  backgroundColor = colorScheme.staticColors.white.color,
  showDropShadow = true,
  outline = false,
  style,
  containerStyle,
}: Props) => {
  const fill = { backgroundColor: outline ? 'transparent' : backgroundColor };
  return (
    <View style={[styles.box, fill, showDropShadow && !outline && cardShadow, style]}>
      <View style={[styles.corners, fill, containerStyle]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginHorizontal: 10, borderRadius: 12 },
  corners: { borderRadius: 12 },
});
