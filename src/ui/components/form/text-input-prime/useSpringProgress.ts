import { useEffect } from 'react';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';

/** Springs to 1 when a state begins, and to 0 when it ends. */
export const useSpringProgress = (isOn: boolean, startsOn = isOn) => {
  const progress = useSharedValue(startsOn ? 1 : 0);
  useEffect(() => {
    progress.set(withSpring(isOn ? 1 : 0, springConfig({ stiffness: 230.2, damping: 22 })));
  }, [progress, isOn]);
  return progress;
};
