import { useNavigationState } from '@react-navigation/native';
import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useInert } from '~/platform/inert/useInert';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { useIsReturning } from './useIsReturning';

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
  const isReturning = useIsReturning(isOnTop);
  const { top } = useSafeAreaInsets();
  // The library's own bars are as high as their platform's: titles would stand off the middle of ours.
  const headerStyle = { height: top + NAVIGATION_BAR_HEIGHT };
  return (
    <View
      // By which the screen finds its title.
      id={props.route.key}
      ref={useInert(isReturning)}
      pointerEvents={isReturning ? 'none' : 'box-none'}
      style={!isOnTop && hiddenOnceFaded}
    >
      <Header {...props} options={{ ...props.options, headerStyle }} />
    </View>
  );
};
