/*
 * Checks which row an automatic scroll step chooses and where the list should stop. Each case runs
 * the real offsets and segments through getAutoScrollStep, with a view of 300 on content of 1000.
 */
import { getDragDropSegments, getItemOffsets } from './dragDropSegments';
import { getAutoScrollStep } from './getAutoScrollStep';

// A header of 100 above each five rows of 80; the rows begin at 100 and 600.
const data = [0, 1].flatMap(() => [
  { height: 100, isDraggable: false },
  ...Array.from({ length: 5 }, () => ({ height: 80, isDraggable: true })),
]);
/**
 * A row without an entry here would get no segment.
 */
const colors = data.map(() => ({ itemBackgroundColor: '', itemBackgroundColorActive: '' }));
const viewHeight = 300;

// In the first case the search starts at 40 + 300 - 1 = 339 and finds row 4 at 340; its end at 420
// less 300 gives 120. At 40.4 that 1 still keeps row 4 from being skipped.
it.each([
  ['the next row comes up from below', 1, 40, { offset: 120, row: 4 }],
  ['a row that is cut by the edge is passed over', 1, 20, { offset: 120, row: 4 }],
  ['a header is passed together with the row behind it', 1, 200, { offset: 380, row: 7 }],
  ['the last row leaves room below it', 1, 620, { offset: 800, row: 11 }],
  ['nothing lies below the end', 1, 700, undefined],
  ['the row above the top comes down', -1, 340, { offset: 260, row: 3 }],
  ['the first row leaves room above it', -1, 150, { offset: 0, row: 1 }],
  ['nothing lies above the start', -1, 0, undefined],
  ['after a step down that ended a little too far', 1, 40.4, { offset: 120, row: 4 }],
  ['after a step up that ended a little too early', -1, 260.4, { offset: 180, row: 2 }],
  ['the finger has left the edge', 0, 200, undefined],
] as const)('%s', (_, direction, scrollValue, expected) => {
  const step = getAutoScrollStep({
    direction,
    scrollValue,
    viewHeight,
    scrollheight: 1000,
    segments: getDragDropSegments(data, getItemOffsets(data, 0), colors),
  });
  // An undefined step stays undefined.
  expect(step && { offset: step.offset, row: step.segment.draggableKey }).toEqual(expected);
});
