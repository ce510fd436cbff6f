import { Extrapolation, interpolate } from 'react-native-reanimated';
import { NAVIGATION_HEIGHT } from './navigationSizes';

/** From the top edge of the screen, status bar included. */
export const LARGE_HEADER_HEIGHT = 234;

/** How much of the list's pull the header follows. */
const pullShare = 0.4;

type LargeHeaderDistances = {
  /** Between the expanded plate and the navigation bar that it becomes. */
  readonly collapse: number;
  readonly titleTravel: number;
};

export const getLargeHeaderDistances = (
  topInset: number,
  safeOffset: number,
): LargeHeaderDistances => {
  const collapse = LARGE_HEADER_HEIGHT - NAVIGATION_HEIGHT - topInset;
  return { collapse, titleTravel: collapse - 16 + safeOffset };
};

/** Where the parts of the header stand when its list has been scrolled by `scrollY`. */
export const getLargeHeaderMotion = (
  scrollY: number,
  { collapse, titleTravel }: LargeHeaderDistances,
) => {
  'worklet';
  const { CLAMP } = Extrapolation;
  const pulledBy = Math.max(0, -scrollY) * pullShare;
  const titleShift =
    pulledBy - interpolate(scrollY, [0, 1.2 * titleTravel], [0, titleTravel], CLAMP);
  const titleScale = interpolate(scrollY, [0, 1.2 * titleTravel], [1, 1 / 1.4], CLAMP);
  return {
    plateShift: pulledBy - Math.min(Math.max(0, scrollY), collapse),
    titleShift,
    titleScale,
    iconShift: interpolate(titleShift, [0, 0.5, 1, 1.1], [0, 0.3, 1, 1.1]),
    iconScale: interpolate(titleScale, [0.5, 0.6, 1], [0, 0.1, 1]),
    iconOpacity: interpolate(scrollY, [0.2 * titleTravel, titleTravel], [1, 0], CLAMP),
  };
};
