export type DragDropColorConfig = {
  itemBackgroundColor: string;
  /** While the row is dragged, or would be dropped on. */
  itemBackgroundColorActive: string;
};

/** What the list needs to know of a row; the rest belongs to whoever draws it. */
export type DragDropItem = {
  /** Drawn exactly this tall: rows are never measured. */
  height: number;
  isDraggable: boolean;
  /** A line along the bottom edge. */
  hasBorder?: boolean;
};

/** Where a draggable row lies in the list's content. */
export type DragDropSegment = {
  y0: number;
  y1: number;
  /** The row's place in the list's data. */
  draggableKey: number;
  dragDropColorConfig: DragDropColorConfig;
};

/** The top edge of each row, and of the end of the list. */
export const getItemOffsets = (data: readonly DragDropItem[], containerPaddingTop: number) => {
  const offsets = [containerPaddingTop];
  let end = containerPaddingTop;
  for (const { height } of data) {
    end += height;
    offsets.push(end);
  }
  return offsets;
};

export const getDragDropSegments = (
  data: readonly DragDropItem[],
  offsets: readonly number[],
  colors: readonly DragDropColorConfig[],
): DragDropSegment[] =>
  data.flatMap(({ isDraggable, height }, index) => {
    const y0 = offsets[index];
    const dragDropColorConfig = colors[index];
    return isDraggable && y0 !== undefined && dragDropColorConfig
      ? [{ y0, y1: y0 + height, draggableKey: index, dragDropColorConfig }]
      : [];
  });

/** The row under a point; an edge belongs to no row. */
export const findItemByPosition = (segments: readonly DragDropSegment[], position: number) => {
  'worklet';
  return segments.find(({ y0, y1 }) => y0 < position && position < y1);
};

/** The row before the first one that starts at or below a point. */
export const findPrevItemByPosition = (segments: readonly DragDropSegment[], position: number) => {
  'worklet';
  const next = segments.findIndex(({ y0 }) => y0 >= position);
  return next > 0 ? segments[next - 1] : undefined;
};

/** The first row that starts at or below a point. */
export const findNextItemByPosition = (segments: readonly DragDropSegment[], position: number) => {
  'worklet';
  return segments.find(({ y0 }) => y0 >= position);
};
