import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { SwipeApproveState } from './SwipeApproveState';
import {
  getWaveHeightAnimatedValue,
  SWIPE_CONTAINER_HEIGHT,
  WAVE_PADDING,
} from './swipeApproveMeasures';

/** The measures of a control over the full width, and the two values that move all of its parts. */
export const useSwipeApproveProps = (state: SwipeApproveState) => {
  const { width } = useSafeAreaFrame();
  const dragX = useSharedValue(0);
  const waveHeightAnimation = useSharedValue(getWaveHeightAnimatedValue(state));
  const swipeDistance = width - 2 * WAVE_PADDING;
  return {
    slideX: WAVE_PADDING - SWIPE_CONTAINER_HEIGHT / 2,
    slideWidth: swipeDistance + SWIPE_CONTAINER_HEIGHT,
    swipeDistance,
    width,
    dragX,
    waveHeightAnimation,
  };
};
