import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { backKey } from '~/platform/linking/backKey';

/** While a scene is shown and something in it is open, the phone's back key closes that instead. */
export const useSceneBackKey = (isOpen: boolean, close: () => void) => {
  const closeNow = useEffectEvent(close);
  useFocusEffect(
    useCallback(() => {
      if (!isOpen) {
        return;
      }
      return backKey.subscribe(() => {
        closeNow();
        return true;
      });
    }, [isOpen]),
  );
};

/** For scenes that somebody waits for: the phone's back key must not lead past them. */
export const useIgnoredBackKey = () => useSceneBackKey(true, () => undefined);
