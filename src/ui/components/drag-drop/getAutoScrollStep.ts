import {
  type DragDropSegment,
  findNextItemByPosition,
  findPrevItemByPosition,
} from './dragDropSegments';

/** How much further a list scrolls at its first and last draggable row. */
const AUTOSCROLL_END_OFFSET = 100;

export type ScrollDirection = -1 | 0 | 1;

type Options = {
  direction: ScrollDirection;
  scrollValue: number;
  viewHeight: number;
  /** Of all rows. */
  scrollheight: number;
  segments: readonly DragDropSegment[];
};

/** Screens round offsets to their own pixels, so a list stops a little beside its target. */
export const isSameOffset = (offset: number, other: number) => {
  'worklet';
  return Math.abs(offset - other) < 1;
};

/** Brings the next draggable row beyond the edge into view, and says which it is. */
export const getAutoScrollStep = ({
  direction,
  scrollValue,
  viewHeight,
  scrollheight,
  segments,
}: Options) => {
  'worklet';
  let segment: DragDropSegment | undefined;
  let offset = 0;
  if (direction === -1 && !isSameOffset(scrollValue, 0)) {
    segment = findPrevItemByPosition(segments, scrollValue - 1);
    const isFirst = segment?.draggableKey === segments[0]?.draggableKey;
    offset = (segment?.y0 ?? 0) - (isFirst ? AUTOSCROLL_END_OFFSET : 0);
  } else if (direction === 1 && !isSameOffset(scrollValue, scrollheight - viewHeight)) {
    segment = findNextItemByPosition(segments, viewHeight + scrollValue - 1);
    const isLast = segment?.draggableKey === segments.at(-1)?.draggableKey;
    offset = (segment?.y1 ?? 0) - viewHeight + (isLast ? AUTOSCROLL_END_OFFSET : 0);
  }
  return segment && !isSameOffset(scrollValue, offset) ? { offset, segment } : undefined;
};
