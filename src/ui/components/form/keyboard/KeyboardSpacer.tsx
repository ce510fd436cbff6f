import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { KeyboardAnimationProps } from './KeyboardAnimation';

/** Keeps what lies above it out of the keyboard's way: Android no longer makes its windows smaller. */
export const KeyboardSpacer = ({
  keyboardAnimation,
  keyboardEndHeight,
}: KeyboardAnimationProps) => {
  const room = useAnimatedStyle(() => ({ height: keyboardAnimation.get() * keyboardEndHeight }));
  return <Animated.View style={room} />;
};
