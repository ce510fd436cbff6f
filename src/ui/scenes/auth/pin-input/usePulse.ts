import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { animationSettings } from '~/ui/components/animation/animationSettings';
import { nativeDriver } from '~/ui/components/animation/runAnimation';

/** Goes up and down between 0 and 1 while it is active. */
export const usePulse = (isActive: boolean) => {
  const [pulse] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isActive || !animationSettings.enableLoopingAnimations) {
      return undefined;
    }
    pulse.setValue(0);
    const loop = Animated.loop(
      Animated.sequence([
        Animated.timing(pulse, {
          toValue: 1,
          duration: 200,
          easing: Easing.in(Easing.quad),
          ...nativeDriver,
        }),
        Animated.delay(400),
        Animated.timing(pulse, {
          toValue: 0,
          duration: 600,
          easing: Easing.out(Easing.quad),
          ...nativeDriver,
        }),
      ]),
    );
    loop.start();
    return () => loop.stop();
  }, [pulse, isActive]);

  return pulse;
};
