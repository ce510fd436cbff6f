import { Extrapolation, interpolate } from 'react-native-reanimated';

/**
 * Where a card stands while its deck is at `position`, counted in cards. The front one has its full
 * size; the next ones wait behind it to the right, smaller and paler, and the last ones have left.
 */
export const getDeckItemPlace = (position: number, index: number, width: number) => {
  'worklet';
  const distance = position - index;
  return {
    translateX: interpolate(
      distance,
      [-2, -1, 0, 1, 2],
      [-1.86 * width, -0.92 * width, 0, 0.2 * width, width],
    ),
    scale: interpolate(distance, [-2, -1, 0, 1, 2], [0.8, 0.9, 1, 1, 1]),
    veil: interpolate(distance, [-3, -2, -1, 0, 1], [0.7, 0.5, 0.2, 0, 0]),
  };
};

/** What belongs to a card, such as its name: seen only while the card is in front. */
export const getDeckCaptionPlace = (position: number, index: number, width: number) => {
  'worklet';
  const distance = position - index;
  return {
    translateX: interpolate(
      distance,
      [-2, -1, 0, 1, 2],
      [width, 0.2 * width, 0, -0.2 * width, -width],
    ),
    scale: interpolate(distance, [-2, -1, 0, 1, 2], [0.5, 0.8, 1, 0.8, 0.5]),
    opacity: interpolate(distance, [-0.5, 0, 0.5], [0, 1, 0], Extrapolation.CLAMP),
  };
};
