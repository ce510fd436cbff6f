import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  /** Whose background colour is taken. */
  colorPairBrandVariation?: { bg: { color: string } };
  /** Instead of the pair's. */
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The ground on which a screen lays out the details of one thing. */
export const DetailsSceneContainer = ({
  colorPairBrandVariation = colorScheme.mutedColors.mute2,
  backgroundColor = colorPairBrandVariation.bg.color,
  style,
  children,
}: Props) => <View style={[{ flex: 1, backgroundColor }, style]}>{children}</View>;
