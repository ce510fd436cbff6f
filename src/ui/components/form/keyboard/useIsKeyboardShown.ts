/*
 * Picks the platform's keyboard events and turns them into a boolean for components.
 */
import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Android tells of its keyboard only when it has moved. */
export const keyboardEvents = Platform.select({
  ios: { show: 'keyboardWillShow', hide: 'keyboardWillHide' },
  default: { show: 'keyboardDidShow', hide: 'keyboardDidHide' },
} as const);

export const useIsKeyboardShown = () => {
  // Starts as false even when the keyboard is already up at mount; only the next event corrects
  // it.
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const show = Keyboard.addListener(keyboardEvents.show, () => setIsShown(true));
    const hide = Keyboard.addListener(keyboardEvents.hide, () => setIsShown(false));
    // Without this, listeners would pile up with each mount.
    return () => {
      show.remove();
      hide.remove();
    };
  }, []);
  return isShown;
};
