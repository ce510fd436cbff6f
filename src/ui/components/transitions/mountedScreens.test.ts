/*
 * Checks the list of mounted screens as a sequence of steps. `play` feeds each result into the
 * next step and writes the outcome as a short text, in drawing order.
 */
import { isDismissed, type MountedScreens, removeScreen, updateScreens } from './mountedScreens';

type Screen = { id: number; data: string };

const toScreens = (ids: readonly number[], data: string) => ids.map((id) => ({ id, data }));

/** Plays lists of ids and removals, and tells what is drawn as "id:index", with "-" when it leaves. */
const play = (steps: readonly (readonly number[] | { remove: number })[]) => {
  let state: MountedScreens<Screen> = updateScreens<Screen>([], []);
  // `turn` counts removals as well, and goes into the data to show which list a screen was last
  // taken from.
  steps.forEach((step, turn) => {
    state =
      'remove' in step
        ? removeScreen(state, step.remove)
        : updateScreens(state.mounted, toScreens(step, `turn ${turn}`));
  });
  const drawn = state.mounted.map(
    ({ id, index }) => `${isDismissed(state, id) ? '-' : ''}${id}:${index}`,
  );
  return { state, drawn: drawn.join(' ') };
};

// In the second case 2 has left but keeps index 1, which 3 now has as well: an index isn't unique
// while something leaves. With an id given twice the first one counts, yet 2 keeps its place 2 in
// the full list.
it.each([
  ['the first list', [[1, 2, 3]], '1:0 2:1 3:2'],
  [
    'one leaves, one comes',
    [
      [1, 2, 3],
      [1, 3, 4],
    ],
    '1:0 -2:1 3:1 4:2',
  ],
  ['the one that left is gone', [[1, 2, 3], [1, 3, 4], { remove: 2 }], '1:0 3:1 4:2'],
  ['all leave', [[1, 2], []], '-1:0 -2:1'],
  [
    'one returns to its place',
    [
      [1, 2, 3],
      [1, 3],
      [1, 2, 3],
    ],
    '1:0 2:1 3:2',
  ],
  [
    'a new order draws in the old one',
    [
      [1, 2],
      [2, 1],
    ],
    '1:1 2:0',
  ],
  ['one comes after one that leaves', [[1], [], [3]], '-1:0 3:0'],
  ['an unknown one is removed', [[1], { remove: 7 }], '1:0'],
  ['one that is still wanted is removed', [[1, 2], { remove: 1 }], '2:1 1:0'],
  ['one id comes twice', [[1, 1, 2]], '1:0 2:2'],
])('%s', (_name, steps, expected) => {
  expect(play(steps).drawn).toBe(expected);
});

it('each that leaves keeps the data it had last, the others have the newest', () => {
  // 1 is in the last list and has its data; 2 was last listed in turn 0 and 3 in turn 1.
  const { state } = play([[1, 2, 3], [1, 3], [1]]);
  expect(state.mounted.map(({ data }) => data)).toEqual(['turn 2', 'turn 0', 'turn 1']);
});
