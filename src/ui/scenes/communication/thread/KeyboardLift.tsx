import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KeyboardAnimationProps } from '~/ui/components/form/keyboard/KeyboardAnimation';

type Props = KeyboardAnimationProps & {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Shrinks once the keyboard is up, so that its top can be scrolled to. */
  staysBelowTop?: boolean;
  onShow?: () => void;
  onHide?: () => void;
};

/** Moves something that stands at the bottom of the screen with the keyboard. */
export const KeyboardLift = ({
  keyboardAnimation,
  keyboardEndHeight,
  children,
  style,
  staysBelowTop = false,
  onShow,
  onHide,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const [isUp, setIsUp] = useState(false);
  const distance = Math.max(keyboardEndHeight - bottom, 0);

  const change = useEffectEvent((isShown: boolean) => {
    setIsUp(isShown);
    const report = isShown ? onShow : onHide;
    report?.();
  });
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => change(true)),
      Keyboard.addListener('keyboardWillHide', () => change(false)),
      Keyboard.addListener('keyboardDidHide', () => change(false)),
    ];
    return () => {
      for (const subscription of subscriptions) {
        subscription.remove();
      }
    };
  }, []);

  const lift = useAnimatedStyle(() => ({
    transform: [{ translateY: -keyboardAnimation.get() * distance }],
  }));
  return (
    <Animated.View style={[style, staysBelowTop && isUp && { top: distance }, lift]}>
      {children}
    </Animated.View>
  );
};
