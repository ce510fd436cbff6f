import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/**
 * A tap on a list that still glides only stops it: no button in it is pressed. This tells where such a
 * tap was, from the top of the screen.
 */
export const useGlideTap = (onTap: (positionOnScreen: number) => void) => {
  const isGliding = useRef(false);
  const isTap = useRef(false);
  return {
    onMomentumScrollBegin: () => {
      isGliding.current = true;
    },
    onMomentumScrollEnd: () => {
      isGliding.current = false;
    },
    onTouchStart: () => {
      isTap.current = isGliding.current;
    },
    onTouchMove: () => {
      isTap.current = false;
    },
    onTouchEnd: ({ nativeEvent }: GestureResponderEvent) => {
      if (isTap.current) {
        isTap.current = false;
        onTap(nativeEvent.pageY);
      }
    },
  };
};
