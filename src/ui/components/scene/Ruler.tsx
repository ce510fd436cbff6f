import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { color?: string; style?: StyleProp<ViewStyle> };

export const Ruler = ({ color = colorScheme.foregroundColors.dark.shade2, style }: Props) => (
  <View style={[{ borderBottomWidth: 1, borderColor: color }, style]} />
);
