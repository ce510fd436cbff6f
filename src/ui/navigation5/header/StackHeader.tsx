import { useNavigationState } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { View, type ViewStyle } from 'react-native';

/** Phones don't know this style, and don't need it. */
const hiddenOnceFaded = {
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDelay: '500ms',
} as ViewStyle;

/**
 * The headers of a stack lie above each other. In a browser those beneath would still take presses
 * and the keyboard's focus, though nobody sees them.
 */
export const StackHeader = (props: StackHeaderProps) => {
  const isOnTop = useNavigationState(({ routes, index }) => routes[index]?.key === props.route.key);
  return (
    <View pointerEvents="box-none" style={!isOnTop && hiddenOnceFaded}>
      <Header {...props} />
    </View>
  );
};
