import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppNavigation } from './useAppNavigation';

/**
 * While a screen is held, neither a button nor a gesture nor the back key closes it. What lies over it
 * can be left, and a logout closes all.
 */
export const useSceneHold = () => {
  const navigation = useNavigation();
  const { navigateGoBack } = useAppNavigation();
  const isHeld = useRef(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isHeld.current && navigation.isFocused()) {
          event.preventDefault();
        }
      }),
    [navigation],
  );

  const release = () => {
    isHeld.current = false;
  };
  return {
    hold: () => {
      isHeld.current = true;
    },
    release,
    /** Waits until nothing lies over the screen, or that would close in its place. */
    close: () => {
      release();
      if (navigation.isFocused()) {
        navigateGoBack();
        return;
      }
      const unsubscribe = navigation.addListener('focus', () => {
        unsubscribe();
        navigateGoBack();
      });
    },
  };
};
