import { interpolate } from 'react-native-reanimated';

/**
 * How a module moves while the list scrolls: it lags a little on its way up, then leaves faster than
 * the list.
 */
export const standardModuleInterpolation = (
  index: number,
  height: number,
  scrollOffset: number,
) => {
  'worklet';
  const points = [
    (index - 3) * height,
    (index - 2) * height,
    (index - 1.9) * height,
    (index - 1.1) * height,
    (index - 1) * height,
    index * height,
    (index + 1) * height,
  ];
  return {
    translateY: interpolate(scrollOffset, points, [0, 0, 0.08 * height, 0, 0, 0, -0.2 * height]),
    scale: interpolate(scrollOffset, points, [1, 1, 1, 1, 1, 1, 0.98]),
  };
};
