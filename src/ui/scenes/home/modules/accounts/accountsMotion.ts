import { interpolate } from 'react-native-reanimated';

/** The accounts nearly stand still while the list scrolls over them. */
export const getAccountDrop = (scrollOffset: number) => {
  'worklet';
  return interpolate(scrollOffset, [-1, 0, 1], [-0.5, 0, 0.96]);
};

/** The lower an account stands, the sooner it fades. */
export const getAccountOpacity = (scrollOffset: number, position: number, halfway: number) => {
  'worklet';
  return interpolate(scrollOffset, [0, halfway, 2 * halfway], [1, 1 / (position + 1) ** 3, 0]);
};
