import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { sleep } from '~/base/helpers/sleep';
import { useIsMounted } from '~/base/helpers/useIsMounted';
import { nativeDriver, runAnimation } from '~/ui/components/animation/runAnimation';
import { PinInputStatus } from './pinInputStatus';

/** Shakes once when a normal entry fails; returns the horizontal offset. */
export const useShake = (status: PinInputStatus, failedDelay: number, onShaken: () => void) => {
  const [shakeAnimation] = useState(() => new Animated.Value(0));
  const previousStatus = useRef(status);
  const isMounted = useIsMounted();
  const getDelay = useEffectEvent(() => failedDelay);
  const report = useEffectEvent(() => {
    if (isMounted()) {
      onShaken();
    }
  });

  useEffect(() => {
    const from = previousStatus.current;
    previousStatus.current = status;
    if (from !== PinInputStatus.DEFAULT || status !== PinInputStatus.FAILED) {
      return;
    }
    const steps = [-1, 1, -1, 1, 0].map((toValue) =>
      Animated.timing(shakeAnimation, {
        toValue,
        duration: 80,
        easing: Easing.inOut(Easing.sin),
        ...nativeDriver,
      }),
    );
    const play = async () => {
      await sleep(getDelay());
      await runAnimation(Animated.sequence(steps));
      if (previousStatus.current === PinInputStatus.FAILED) {
        report();
      }
    };
    void play();
  }, [status, shakeAnimation]);

  return shakeAnimation.interpolate({ inputRange: [-1, 1], outputRange: [-10, 10] });
};
