import type { StyleProp, TextStyle } from 'react-native';
import { TextBrand } from '~/ui/components/text/TextBrand';

type Props = { text: string; color?: string; style?: StyleProp<TextStyle> };

export const PanelTitle = ({ text, color, style }: Props) => (
  <TextBrand text={text} fontSizeName="cat" color={color} style={[{ marginBottom: 20 }, style]} />
);
