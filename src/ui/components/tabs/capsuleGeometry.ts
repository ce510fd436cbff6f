import { Extrapolation, interpolate } from 'react-native-reanimated';

/** Where a tab lies in the content of its strip. */
export type TabCell = { readonly x: number; readonly width: number };

export const CAPSULE_HEIGHT = 40;

const interpolateTabs = (
  pageOffset: number,
  outputs: readonly number[],
  afterLast: Extrapolation,
) => {
  'worklet';
  if (outputs.length < 2) {
    return outputs[0] ?? 0;
  }
  return interpolate(
    pageOffset,
    outputs.map((_, index) => index),
    [...outputs],
    { extrapolateLeft: Extrapolation.EXTEND, extrapolateRight: afterLast },
  );
};

/** The capsule at an offset given in pages: its centre, and how far its round ends stand from there. */
export const getCapsuleShape = (pageOffset: number, cells: readonly TabCell[]) => {
  'worklet';
  return {
    center: interpolateTabs(
      pageOffset,
      cells.map(({ x, width }) => x + width / 2),
      Extrapolation.EXTEND,
    ),
    reach: interpolateTabs(
      pageOffset,
      cells.map(({ width }) => Math.max(0, (width - CAPSULE_HEIGHT) / 2)),
      Extrapolation.CLAMP,
    ),
  };
};

type Strip = {
  readonly offset: number;
  readonly width: number;
  readonly paddingLeft: number;
  readonly paddingRight: number;
};

/** Where the strip must be scrolled so that the whole tab is seen; nothing if it is. */
export const getOffsetToShow = (
  { x, width }: TabCell,
  { offset, width: visibleWidth, paddingLeft, paddingRight }: Strip,
) => {
  if (x < offset) {
    return x - paddingLeft;
  }
  return x + width > offset + visibleWidth ? x + width - visibleWidth + paddingRight : undefined;
};
