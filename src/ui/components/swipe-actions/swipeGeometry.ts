const RESISTANCE_START = 10;

/**
 * Where a row is drawn that was dragged so far: never to the right, and beyond the threshold it
 * follows the finger less and less. Left is negative.
 */
export const getDisplayedOffset = (drag: number, threshold: number) => {
  'worklet';
  if (drag >= threshold) {
    return Math.min(drag, 0);
  }
  const beyond = threshold - drag;
  return beyond <= RESISTANCE_START
    ? threshold - 0.8 * beyond
    : threshold - 0.8 * RESISTANCE_START - 0.2 * (beyond - RESISTANCE_START);
};

type Strip = { index: number; count: number; buttonWidth: number };

/** How far an action's strip has come in from the right when the row stands at this offset. */
export const getStripOffset = (offset: number, { index, count, buttonWidth }: Strip) => {
  'worklet';
  return count === 1 ? Math.max(offset, -buttonWidth) : (offset * (index + 1)) / count;
};
