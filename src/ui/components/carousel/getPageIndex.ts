/** Widths are rarely whole pixels, so a page rests a hair beside its exact offset. */
const tolerance = 0.01;

/** The page at a scroll offset; a part of the next page counts as that page. */
export const getPageIndex = (offset: number, width: number, pageCount: number) =>
  Math.min(Math.max(Math.ceil((offset - tolerance) / width), 0), pageCount - 1);
