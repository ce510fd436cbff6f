/*
 * Gives findWrongCalls small sources from memory, with the called function first in another file
 * and then in the same one, and in the end the app's own sources from disk.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findWrongCalls, readSources } from './worklets.mjs';

/**
 * The package name in the import is what sends this text through the plugin; without it, a call to
 * another file would go unnoticed.
 */
const style = (call) =>
  `const useMotion = (x) => useAnimatedStyle(() => ({ opacity: ${call} }));
   import { useAnimatedStyle, interpolate } from 'react-native-reanimated';`;

const cases = [
  ['an ordinary function', 'ease', 'export const ease = (x: number) => x * x;', 1],
  ['one for its thread', 'ease', "export const ease = (x: number) => { 'worklet'; return x; };", 0],
];

for (const [title, name, definition, count] of cases) {
  test(`an animation calls ${title}`, async () => {
    const caller = `${style(`${name}(x.get())`)}\nimport { ${name} } from './${name}';`;
    // The import of ./ease in src/a/useMotion.ts leads to src/a/ease.ts, so the keys must match.
    const elsewhere = new Map([
      ['src/a/useMotion.ts', caller],
      [`src/a/${name}.ts`, definition],
    ]);
    assert.equal((await findWrongCalls(elsewhere)).length, count);
    const beside = `${definition.replace('export ', '')}\n${style(`${name}(x.get())`)}`;
    assert.equal((await findWrongCalls(new Map([['src/a/b.ts', beside]]))).length, count);
  });
}

test('no animation or gesture of the app ends it on a phone', async () => {
  assert.deepEqual(await findWrongCalls(await readSources()), []);
});
