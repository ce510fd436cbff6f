import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { Keyboard } from 'react-native';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '~/base/config/deviceInfo';
import { keyboardEvents } from './useIsKeyboardShown';

export type KeyboardAnimationProps = {
  /** From 0, with the keyboard hidden, to 1. */
  keyboardAnimation: SharedValue<number>;
  /** From the bottom of the screen. */
  keyboardEndHeight: number;
};

export type KeyboardAnimationHandle = {
  /** Moves everything back at once, for instance before a submit that leaves the screen. */
  forceLeave: () => void;
};

type Props = {
  ref?: Ref<KeyboardAnimationHandle>;
  render: (props: KeyboardAnimationProps) => ReactNode;
};

const DEFAULT_DURATION = 250;

/** Tells its content how far the phone's keyboard is up. */
export const KeyboardAnimation = ({ ref, render }: Props) => {
  const keyboardAnimation = useSharedValue(0);
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  // Android measures from the top of its navigation bar, which the app is drawn behind.
  const keyboardEndHeight =
    keyboardHeight > 0 && isAndroid() ? keyboardHeight + bottom : keyboardHeight;

  useEffect(() => {
    const show = Keyboard.addListener(keyboardEvents.show, ({ endCoordinates, duration }) => {
      setKeyboardHeight(endCoordinates.height);
      keyboardAnimation.set(withTiming(1, { duration: duration || DEFAULT_DURATION }));
    });
    const hide = Keyboard.addListener(keyboardEvents.hide, (event) => {
      keyboardAnimation.set(withTiming(0, { duration: event?.duration || DEFAULT_DURATION }));
    });
    return () => {
      show.remove();
      hide.remove();
    };
  }, [keyboardAnimation]);

  useImperativeHandle(
    ref,
    () => ({
      forceLeave: () => {
        Keyboard.dismiss();
        keyboardAnimation.set(0);
      },
    }),
    [keyboardAnimation],
  );

  return render({ keyboardAnimation, keyboardEndHeight });
};
