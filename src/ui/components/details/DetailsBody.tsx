/*
 * Draws a container whose background and top border both take their colours from one colour pair.
 * A given `backgroundColor` replaces only the background; the border keeps the pair's shade. The
 * pair must stay ahead of `backgroundColor` in the parameters, because that default reads it. The
 * caller's `style` comes last and wins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  colorPairBrandVariation?: ColorPair;
  /** Instead of the pair's. */
  backgroundColor?: string;
  showTopBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Holds the sections under a `DetailsHeader`. */
export const DetailsBody = ({
  colorPairBrandVariation = colorScheme.mutedColors.mute2,
  backgroundColor = colorPairBrandVariation.bg.color,
  showTopBorder = true,
  style,
  children,
}: Props) => (
  <View
    style={[
      { backgroundColor },
      showTopBorder && [styles.border, { borderColor: colorPairBrandVariation.fg.shade1 }],
      style,
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ border: { borderTopWidth: 1 } });
