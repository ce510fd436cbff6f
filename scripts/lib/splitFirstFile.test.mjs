import assert from 'node:assert/strict';
import { test } from 'node:test';
import { runInNewContext } from 'node:vm';
import { splitModules } from './splitFirstFile.mjs';

/** What a module does when it runs: it notes its number after those of its imports. */
const writeModule = (id, imports, size = 300) =>
  `__d((() => "${'a'.repeat(size)}\n__"),${id},${JSON.stringify(imports)});`;

/** Runs the parts as the bundler's own file would, and tells which modules have run after each. */
const run = (parts) => {
  const modules = new Map();
  const hasRun = new Set();
  const require = (id) => {
    const { paths = {}, ...imports } = modules.get(id);
    hasRun.add(id);
    for (const imported of Object.values(imports)) {
      if (!(imported in paths || hasRun.has(imported))) {
        require(imported);
      }
    }
  };
  const scope = { __d: (_, id, imports) => modules.set(id, imports), __r: require };
  return parts.map((part) => {
    runInNewContext(part.replaceAll('\n__"', '"'), scope);
    return [...hasRun];
  });
};

test('the first part runs what the entry imports first; all parts together run all modules', () => {
  const code = [
    'var prelude;',
    writeModule(9, [1, 2, 4, 5]),
    writeModule(3, []),
    writeModule(1, []),
    writeModule(2, { 0: 3, 1: 77, paths: { 77: ['/later.js'] } }),
    ...[4, 5, 6, 7, 8].map((id) => writeModule(id, id < 8 ? [id + 1] : [], 900)),
    '__r(9);\n',
  ].join('\n');
  const parts = splitModules(code, 4);
  assert.equal(parts.length, 4);
  const ran = run(parts);
  assert.deepEqual(ran[0], [1, 2, 3]);
  assert.deepEqual(ran[2], [1, 2, 3]);
  assert.deepEqual(ran[3].sort(), [1, 2, 3, 4, 5, 6, 7, 8, 9]);
});
