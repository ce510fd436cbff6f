import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { text?: string; style?: StyleProp<ViewStyle> };

/** Tells those who listen where they are, on a screen that draws no title. */
export const SpokenHeading = ({ text, style }: Props) => (
  <View
    accessible
    accessibilityRole="header"
    accessibilityLabel={text}
    style={[{ height: 10 }, style]}
  />
);
