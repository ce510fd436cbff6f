import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Under a tall top inset, headers sit a little higher. */
export const useNavigationHeaderUISafeOffset = () => (useSafeAreaInsets().top > 20 ? 6 : 0);

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Keeps titles and buttons in line with the header's background. */
export const NavigationHeaderUI = ({ children, style }: Props) => {
  const translateY = -useNavigationHeaderUISafeOffset();
  return <View style={[{ transform: [{ translateY }] }, style]}>{children}</View>;
};
