import { Extrapolation, interpolate } from 'react-native-reanimated';

/** How the spinner follows a list's offset, which is below 0 while the list is pulled. */
export const mapPull = (offset: number) => {
  'worklet';
  return {
    progress: offset / -200,
    drop: interpolate(offset, [-120, -90, -60, 0], [52.5, 45, 30, -20]),
    opacity: interpolate(offset, [-50, -30], [1, 0], Extrapolation.CLAMP),
  };
};
