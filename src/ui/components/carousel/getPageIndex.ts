/**
 * Widths are rarely whole pixels, and browsers round: a page rests less than half a point beside its
 * exact offset.
 */
const tolerance = 0.49;

/** The page at a scroll offset; a part of the next page counts as that page. */
export const getPageIndex = (offset: number, width: number, pageCount: number) =>
  Math.min(Math.max(Math.ceil((offset - tolerance) / width), 0), pageCount - 1);
