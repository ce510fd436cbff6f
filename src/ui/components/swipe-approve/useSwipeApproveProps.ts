import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { SwipeApproveState } from './SwipeApproveState';
import {
  getActiveAnimatedValue,
  getCenterAnimatedValue,
  getWaveHeightAnimatedValue,
  SWIPE_CONTAINER_HEIGHT,
  WAVE_PADDING,
} from './swipeApproveMeasures';

/** The measures of a control over the full width, and the two values that move all of its parts. */
export const useSwipeApproveProps = (state: SwipeApproveState) => {
  const { width } = useSafeAreaFrame();
  const swipeDistance = width - 2 * WAVE_PADDING;
  // The bubble is what is left of the pill at the end of a swipe.
  const isBubble = getActiveAnimatedValue(state) * getCenterAnimatedValue(state);
  const dragX = useSharedValue(isBubble * swipeDistance);
  const waveHeightAnimation = useSharedValue(getWaveHeightAnimatedValue(state));
  return {
    slideX: WAVE_PADDING - SWIPE_CONTAINER_HEIGHT / 2,
    slideWidth: swipeDistance + SWIPE_CONTAINER_HEIGHT,
    swipeDistance,
    width,
    dragX,
    waveHeightAnimation,
  };
};
