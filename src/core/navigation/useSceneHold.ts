import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { heldScenes } from './heldScenes';
import { useAppNavigation } from './useAppNavigation';

/**
 * While a screen is held, neither a button nor a gesture nor the back key closes it. What lies over it
 * can be left, and a logout closes all.
 */
export const useSceneHold = () => {
  const navigation = useNavigation();
  const { navigateGoBack } = useAppNavigation();
  const [scene] = useState(() => ({}));

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (heldScenes.has(scene) && navigation.isFocused()) {
          event.preventDefault();
        }
      }),
    [navigation, scene],
  );

  const release = () => {
    heldScenes.delete(scene);
  };
  useEffect(() => () => void heldScenes.delete(scene), [scene]);

  return {
    hold: () => {
      heldScenes.add(scene);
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
