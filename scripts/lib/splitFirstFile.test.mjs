import assert from 'node:assert/strict';
import { test } from 'node:test';
import { splitModules } from './splitFirstFile.mjs';

test('a file is cut between its modules only, and nothing of it is lost', () => {
  const modules = [
    `__d(() => "${'a'.repeat(90)}", 1);\n`,
    '__d(() => `\n  two lines\n`, 2);\n',
    `__d(() => "${'b'.repeat(60)}", 3);\n`,
    `__d(() => "${'c'.repeat(60)}", 4);\n__r(1);`,
  ];
  const code = modules.join('');
  for (const count of [1, 2, 3, 9]) {
    const parts = splitModules(code, count);
    assert.equal(parts.join(''), code);
    assert.ok(parts.length <= count);
    assert.ok(parts.every((part) => part.startsWith('__d(')));
  }
  assert.equal(splitModules(code, 3).length, 3);
});
