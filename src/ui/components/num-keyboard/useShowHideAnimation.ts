import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '~/ui/components/animation/runAnimation';
import { springConfig } from '~/ui/components/animation/springConfig';
import { NUM_KEYBOARD_HEIGHT } from './numKeyboardSizes';

/** How far below its place the keyboard is. */
export const useShowHideAnimation = (show: boolean) => {
  const [progress] = useState(() => new Animated.Value(show ? 1 : 0));

  useEffect(() => {
    Animated.spring(progress, {
      toValue: show ? 1 : 0,
      ...springConfig({ stiffness: 600, damping: 200 }),
      ...nativeDriver,
    }).start();
  }, [progress, show]);

  return progress.interpolate({ inputRange: [0, 1], outputRange: [NUM_KEYBOARD_HEIGHT, 0] });
};
