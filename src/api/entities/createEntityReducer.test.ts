import type { Action } from 'redux';
import { createEntityReducer } from './createEntityReducer';
import { optimist } from './optimist';

type Card = { id: number; name?: string };

const { reducer, actions, selectors } = createEntityReducer<Card>('cards', 'id');
const play = (...played: Action[]) => played.reduce(reducer, reducer(undefined, { type: '' }));
const one = { id: 1, name: 'one' };
const two = { id: 2, name: 'two' };
const three = { id: 3, name: 'three' };

test.each<[string, Action[], Card[]]>([
  ['keeps the order in which records were added', [actions.add([two, one])], [two, one]],
  [
    'replaces a known record whole and moves it to the end',
    [actions.add([one, two]), actions.add({ id: 1 })],
    [two, { id: 1 }],
  ],
  [
    'updates a record at its place',
    [actions.add([one, two]), actions.update({ id: 1 })],
    [{ id: 1 }, two],
  ],
  ['inserts nothing by an update', [actions.add(one), actions.update(two)], [one]],
  ['deletes by key', [actions.add([one, two]), actions.delete(1)], [two]],
  [
    'tells a number key from its text',
    [actions.add(one), { type: 'cards/DELETE', id: '1' } as Action],
    [one],
  ],
  ['clears', [actions.add([one, two]), actions.clear()], []],
  ['leaves the actions of others alone', [actions.add(one), { type: 'accounts/CLEAR' }], [one]],
])('%s', (_rule, played, expected) => {
  const state = play(...played);
  expect(state.all).toEqual(expected);
  expect(state.allIds).toEqual(expected.map(({ id }) => String(id)));
  expect(Object.values(state.byId)).toEqual(expect.arrayContaining(expected));
});

test('finds again what a search brought, by the content of its arguments', () => {
  const select = selectors.makeBySearchResultSelector();
  const state = play(
    actions.add([three], { text: 'a', page: 1 }),
    actions.add([two, one], { page: 1, text: 'a' }),
    actions.add([three]),
  );
  const search = { text: 'a', page: 1 };

  expect(select(state, search)).toEqual([two, one]);
  expect(select(state, search)).toBe(select({ ...state }, search));
  expect(select(state)).toEqual([three]);
  expect(select(state, { text: 'b' })).toEqual([]);
  expect(select(reducer(state, actions.delete(2)), search)).toEqual([one]);
});

test('an optimistic change can be taken back until it is committed', () => {
  const optimistic = optimist(reducer, {
    BEGIN: 'begin',
    COMMIT: 'commit',
    REVERT: 'revert',
    identifier: () => 'change',
  });
  const before = optimistic(undefined, actions.add(one));
  const changed = optimistic(optimistic(before, { type: 'begin' }), actions.update({ id: 1 }));

  expect(optimistic(changed, { type: 'revert' })).toEqual(before);
  const begun = optimistic(optimistic(before, { type: 'begin' }), actions.add(two));
  expect(optimistic(begun, { type: 'commit' }).all).toEqual([one, two]);
  expect(optimistic(begun, { type: 'revert' }).all).toEqual([]);
});
