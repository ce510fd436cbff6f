import {
  Easing,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { IconChange } from './swipeApproveTransitions';

const run = (target: number, duration: number) =>
  withTiming(target, { duration, easing: Easing.linear });

/**
 * The knob's pictures: the arrow while `gestureAnimationVisible` is 1, otherwise the phases of
 * `iconAnimation`: from 0 the arrow turns into the pending sign, from 1 that sign turns once, and
 * from 2 it becomes the sign of success.
 */
export const useSwipeApproveIcons = () => {
  const gestureAnimationVisible = useSharedValue(1);
  const iconAnimation = useSharedValue(0);

  const show = (arrowOpacity: 0 | 1) => {
    gestureAnimationVisible.set(arrowOpacity);
    iconAnimation.set(0);
  };

  const changes: Record<IconChange, () => void> = {
    resetToArrow: () => show(1),
    returnToArrow: () => {
      gestureAnimationVisible.set(run(1, 880));
      iconAnimation.set(run(0, 880));
    },
    playPending: () => {
      show(0);
      iconAnimation.set(
        withSequence(run(1, 580), withRepeat(withSequence(run(1, 0), run(2, 1500)), -1)),
      );
    },
    playSuccess: () => iconAnimation.set(run(3, 1800)),
    playPendingAndSuccess: () => {
      show(0);
      iconAnimation.set(run(3, 2600));
    },
    skipArrow: () => iconAnimation.set(1),
  };

  return {
    gestureAnimationVisible,
    iconAnimation,
    changeIcon: (change: IconChange) => changes[change](),
  };
};
