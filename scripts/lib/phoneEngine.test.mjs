/*
 * Checks the search for missing functions on short texts first, then uses it on everything that
 * goes into the phones' bundle. That result counts only as long as the list fits the installed
 * engine, which a test of its own compares.
 */
import assert from 'node:assert/strict';
import { createRequire } from 'node:module';
import { test } from 'node:test';
import { engineVersion, findMissingFunctions } from './phoneEngine.mjs';
import { readPhoneModules } from './phoneModules.mjs';

const { version } = createRequire(import.meta.url)('hermes-compiler/package.json');

const added = "Object.defineProperty(Array.prototype, 'toSorted', { value: sort });";

/**
 * Each has a title, the text of a module, the number of lines expected and, if need be, the text
 * of a module under src/platform/. In `...transfer(` a dot stands before the last dot, so it isn't
 * taken for a method.
 */
const cases = [
  ['a method', 'dates.toSorted()', 1],
  ['a method after a line break', 'dates\n  .toSorted(compare)', 1],
  ['a static function', 'await Array.fromAsync(pages)', 1],
  ['a format', "new Intl.PluralRules('da')", 1],
  ['a method that it asked for', 'bytes.toBase64 ? bytes.toBase64() : encode(bytes)', 0],
  ['a function of its own', 'const totals = [...transfer(bookings)]', 0],
  ['a method that the app adds', 'dates.toSorted()', 0, added],
];

for (const [title, text, count, runtime = ''] of cases) {
  test(`a module uses ${title}`, () => {
    const modules = new Map([
      ['src/ui/a.ts', text],
      ['src/platform/application/runtime.native.ts', runtime],
    ]);
    assert.equal(findMissingFunctions(modules).length, count);
  });
}

test('the list of what phones lack is that of their engine', () => {
  // Only the part before the first dot counts, so an upgrade that changes it fails here until the
  // list is brought up to date.
  assert.equal(version.split('.')[0], engineVersion, 'see scripts/lib/phoneEngine.mjs');
});

test('neither the app nor a package in it uses what phones lack', () => {
  const modules = readPhoneModules();
  // Without modules the next check would pass too, so this proves that the search got as far as
  // the packages.
  assert.ok(modules.has('node_modules/react-native/index.js'));
  assert.deepEqual(findMissingFunctions(modules), []);
});
