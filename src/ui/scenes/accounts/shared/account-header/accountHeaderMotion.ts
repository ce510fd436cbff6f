import { Extrapolation, interpolate } from 'react-native-reanimated';
import { deviceWidthFork } from '~/base/config/deviceInfo';
import { displayWidth } from '~/ui/components/layout/displaySize';

/** How much further down the header reaches while the search is open. */
export const SEARCH_HEADER_HEIGHT = 60;

/** Size of the balance, and of all lines once the header has shrunk into the navigation bar. */
const TITLE_FONT_SIZE = 38;
const COLLAPSED_FONT_SIZE = 13;

/** Keeps the balance clear of a name with letters that reach below the line. */
const COLLAPSED_LINE_GAP = 7;

const NARROW_WIDTH = 380;
const fontSizes = [
  { longest: 17, size: deviceWidthFork(18, 20, NARROW_WIDTH) },
  { longest: 21, size: deviceWidthFork(16, 18, NARROW_WIDTH) },
  { longest: 25, size: deviceWidthFork(14, 16, NARROW_WIDTH) },
  { longest: 29, size: deviceWidthFork(13, 14, NARROW_WIDTH) },
];

/** Account names are as long as customers make them. */
export const getSupertitleFontSize = (supertitle = '') =>
  fontSizes.find(({ longest }) => supertitle.length <= longest)?.size ?? COLLAPSED_FONT_SIZE;

/** Large amounts are written smaller on narrow screens: browsers would cut them off. */
export const getTitleFontSize = (title: string) =>
  Math.min(TITLE_FONT_SIZE, (displayWidth - 40) / (0.55 * title.length));

/** Where the texts begin: larger ones a little higher, so that all sit on one line. */
export const getTextPaddingTop = (topInset: number, fontSize: number) =>
  topInset + 13 + (20 - fontSize) / 2;

const openAtStart = {
  extrapolateLeft: Extrapolation.EXTEND,
  extrapolateRight: Extrapolation.CLAMP,
};

/** `progress` is 0 for the open header, 1 for the shrunken one, and below 0 while the list is pulled. */
const getCommonMotion = (progress: number, fontSize: number) => {
  'worklet';
  const brandFontOpacity = interpolate(progress, [0, 0.5, 0.6, 1], [1, 0.9, 0.1, 0]);
  return {
    // Shrunken letters are easier to read in the plain font.
    brandFontOpacity,
    plainFontOpacity: 1 - brandFontOpacity,
    detailOpacity: interpolate(progress, [0, 0.17, 0.2, 1], [1, 0.5, 0.05, 0], openAtStart),
    detailScale: interpolate(progress, [0, 0.1, 1], [1, 0.99, 0], openAtStart),
    supertitleScale: interpolate(
      progress,
      [0, 0.1, 0.5, 1],
      [1, 0.99, 0.9, COLLAPSED_FONT_SIZE / fontSize],
      openAtStart,
    ),
  };
};

/** How the account's name, number and balances follow the list, which collapses them by `distance`. */
export const getAccountHeaderMotion = (offset: number, distance: number, fontSize: number) => {
  'worklet';
  const progress = offset / distance;
  return {
    ...getCommonMotion(progress, fontSize),
    blockShift: interpolate(
      offset,
      [0, distance],
      [0, distance - fontSize / 2],
      Extrapolation.CLAMP,
    ),
    numberShift: interpolate(progress, [0, 1], [-5, -distance], Extrapolation.CLAMP),
    titleScale: interpolate(
      progress,
      [0, 0.1, 0.5, 1],
      [1, 0.99, 0.54, COLLAPSED_FONT_SIZE / TITLE_FONT_SIZE],
      openAtStart,
    ),
    titleShift: interpolate(
      progress,
      [0, 0.25, 0.6, 1],
      [-4, -30, -80, COLLAPSED_LINE_GAP - distance - TITLE_FONT_SIZE],
      Extrapolation.CLAMP,
    ),
    lastLineShift: interpolate(progress, [0, 1], [-5, -160], Extrapolation.CLAMP),
  };
};

/** How much lower the texts stand while bookings are being selected: there are fewer. */
export const BULK_SELECTION_PADDING = 26;

export const getBulkSelectionHeaderMotion = (
  offset: number,
  distance: number,
  fontSize: number,
) => {
  'worklet';
  const progress = offset / distance;
  return {
    ...getCommonMotion(progress, fontSize),
    blockShift: interpolate(
      offset,
      [0, distance],
      [0, distance - fontSize / 2 - BULK_SELECTION_PADDING],
      Extrapolation.CLAMP,
    ),
    titleScale: interpolate(progress, [0, 0.1, 0.5, 1], [1, 0.99, 1, 12 / 14], openAtStart),
    titleShift: interpolate(progress, [0, 1], [0, -16], Extrapolation.CLAMP),
    lastLineShift: interpolate(progress, [0, 1], [0, -10], Extrapolation.CLAMP),
  };
};

/**
 * What the header follows: the list, or with the open search a fixed offset at which it has
 * collapsed.
 */
export const calculateAnimatedTranslateY = (activeSearch: number, scrollOffset: number) => {
  'worklet';
  return 200 * activeSearch + (1 - activeSearch) * scrollOffset;
};
