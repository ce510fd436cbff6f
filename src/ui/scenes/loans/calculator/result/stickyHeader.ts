export const TK_STICKY_HEADER_SINGLE_LOAN_HEIGHT = 80;
export const TK_STICKY_HEADER_MULTIPLE_LOAN_HEIGHT = 110;
/** How far a screen is scrolled when its loans have left it. */
export const TK_STICKY_HEADER_THRESHOLD = 220;

/** Between the heads of the new loans and `end`, where the existing ones begin. */
export const isStickyHeaderShown = (wasShown: boolean, position: number, end = Infinity) => {
  'worklet';
  if (position < TK_STICKY_HEADER_THRESHOLD || position > end) {
    return false;
  }
  return (position > TK_STICKY_HEADER_THRESHOLD && position < end) || wasShown;
};
