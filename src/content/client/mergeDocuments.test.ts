import { SceneType } from '~/content/dataContext/SceneType';
import {
  createTestDataContext,
  createTestScene as scene,
} from '~/content/dataContext/testing/createTestDataContext';
import { type DataContextPatch, executePatches, mergeScenes } from './mergeDocuments';

const { HOME, LOGIN, TERMS } = SceneType;

const apply = (...patches: unknown[]) =>
  executePatches(
    createTestDataContext({
      bank: { clearingNumber: '1234' },
      products: [{ title: 'A' }] as never,
      scenes: [scene(LOGIN, { header: 'base', modules: ['a', 'b'] }), scene(HOME)],
    }),
    patches as DataContextPatch[],
  );

test.each<[string, unknown, object]>([
  ['a value', { bank: { clearingNumber: '9' } }, { bank: { clearingNumber: '9' } }],
  ['nothing where the patch is silent', { bank: {} }, { bank: { clearingNumber: '1234' } }],
  ['null over a record', { bank: null }, { bank: null }],
  ['a record over a list', { products: { a: 1 } }, { products: { a: 1 } }],
  ['joined lists', { products: [{ title: 'B' }] }, { products: [{ title: 'A' }, { title: 'B' }] }],
])('a patch brings %s', (_name, patch, expected) => {
  expect(apply(patch)).toMatchObject(expected);
});

test('patches apply in their order', () => {
  const [first, second] = ['1', '2'].map((clearingNumber) => ({ bank: { clearingNumber } }));
  expect(apply(first, second).bank.clearingNumber).toBe('2');
});

test('a patch reaches nothing that other objects share', () => {
  const patched = apply(
    JSON.parse(`{
      "__proto__": { "polluted": true },
      "bank": { "__proto__": { "polluted": true }, "constructor": { "prototype": { "polluted": true } } }
    }`),
  );
  expect(({} as { polluted?: boolean }).polluted).toBeUndefined();
  expect(patched).not.toHaveProperty('polluted');
  expect(patched.bank).not.toHaveProperty('polluted');
  expect(patched.bank.constructor).toBe(Object);
});

test('scenes merge by type, their lists replaced: patched, new, untouched', () => {
  const { scenes } = apply({
    scenes: [scene(TERMS), scene(LOGIN, { modules: ['c'] }), scene(TERMS, { second: true })],
  });
  expect(scenes).toEqual([
    scene(LOGIN, { header: 'base', modules: ['c'] }),
    scene(TERMS),
    scene(HOME),
  ]);
});

test('of untouched scenes with one type only the first stays, of patched ones all', () => {
  const base = [scene(HOME, {}, '1'), scene(LOGIN, {}, '2'), scene(LOGIN, {}, '3'), scene(HOME)];
  const change = { type: LOGIN, contextModel: { patched: true } } as never;
  expect(mergeScenes(base, [change]).map(({ id }) => id)).toEqual(['2', '3', '1']);
});
