import { Extrapolation, interpolate } from 'react-native-reanimated';

/**
 * Follows the list's offset, which is below 0 while the list is pulled: first the header keeps its
 * place on the screen, then it rises and fades.
 */
export const getHeaderMotion = (offset: number) => {
  'worklet';
  return {
    translateY: interpolate(offset, [-20, -10, -1, 0], [-24, -10, -1, 0], {
      extrapolateLeft: Extrapolation.EXTEND,
      extrapolateRight: Extrapolation.CLAMP,
    }),
    opacity: interpolate(offset, [-40, -10], [0, 1], Extrapolation.CLAMP),
  };
};
