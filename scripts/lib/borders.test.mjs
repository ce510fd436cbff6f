import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findViolations } from './borders.mjs';

const screen = 'src/ui/scenes/cards/CardScene.tsx';
const button = 'src/ui/components/buttons/Button.tsx';
const sharedRow = 'src/ui/scenes/cards/shared/CardRow.tsx';
const sharedRowUser = ['src/ui/scenes/home/Home.tsx', `import '~/${sharedRow.slice(4, -4)}';`];
const mock = 'src/mocks/routes.ts';
const storage = 'src/platform/storage/storage';

const cases = [
  ['a scene by its alias', button, "import { CardScene } from '~/ui/scenes/cards/CardScene';", 1],
  ['a scene by a relative path', button, "import '../../scenes/cards/CardScene';", 1],
  [
    'a scene over several lines',
    button,
    `import {\n  A,\n} from '~/ui/scenes/cards/CardScene';`,
    1,
  ],
  ['a scene exported again', button, "export * from '~/ui/scenes/cards/CardScene';", 1],
  ['a scene by import()', button, "const load = () => import('~/ui/scenes/cards/CardScene');", 1],
  ['only a type', button, "import type { CardProps } from '~/ui/scenes/cards/CardScene';", 0],
  ['only named types', button, "import { type A, type B } from '~/ui/scenes/cards/CardScene';", 0],
  ['a value beside a type', button, "import { type A, b } from '~/ui/scenes/cards/CardScene';", 1],
  ['another feature', 'src/ui/scenes/loans/Loan.tsx', "import '~/ui/scenes/cards/CardScene';", 1],
  [
    "another feature's shared part",
    'src/ui/scenes/loans/Loan.tsx',
    `import '~/${sharedRow.slice(4, -4)}';`,
    0,
  ],
  ['a floor above', 'src/api/client/x.ts', "import '~/ui/components/buttons/Button';", 1],
  ['a floor below', 'src/app/x.ts', "import '~/ui/components/buttons/Button';", 0],
  ['anything from a new folder', 'src/new/x.ts', "import '~/ui/components/buttons/Button';", 1],
  ['mocks at once', 'src/app/x.ts', "import { routes } from '~/mocks/routes';", 1],
  ['mocks when needed', 'src/app/x.ts', "const load = () => import('~/mocks/routes');", 0],
  ['mocks from a test', 'src/app/x.test.ts', "import { routes } from '~/mocks/routes';", 0],
  ['a native package', 'src/app/x.ts', "import * as Haptics from 'expo-haptics';", 1],
  [
    'a kept colour',
    button,
    `const styles = StyleSheet.create({\n  a: { color: colorScheme.mutedColors.mute1.bg.color },\n});`,
    1,
  ],
  ['a colour read while drawing', button, 'const A = () => f(colorScheme.mutedColors);', 0],
  ['a native package in its place', 'src/platform/haptics/x.ts', "import 'expo-haptics';", 0],
];

for (const [what, from, text, expected] of cases) {
  test(`${expected ? 'refuses' : 'allows'} ${what}`, () => {
    const others = [screen, button, sharedRow, mock].map((file) => [file, '']);
    const violations = findViolations(new Map([...others, sharedRowUser, [from, text]]));
    assert.equal(violations.length, expected, violations.join('\n'));
  });
}

test('finds what is shared with nobody, but for what a shared file needs', () => {
  const part = 'src/ui/scenes/cards/shared/CardName.tsx';
  const row = [sharedRow, "import { CardName } from './CardName';"];
  assert.deepEqual(findViolations(new Map([row, [part, ''], sharedRowUser])), []);
  assert.equal(findViolations(new Map([row, [part, '']])).length, 2);
});

test('finds a cycle that runs through one platform variant', () => {
  const files = [
    ['src/platform/a.ts', "import { b } from './storage/storage';"],
    [`${storage}.web.ts`, "import { a } from '../a';"],
    [`${storage}.native.ts`, ''],
  ];
  assert.deepEqual(findViolations(new Map(files)), [
    `src/platform/a.ts: import cycle: src/platform/a.ts > ${storage}.web.ts > src/platform/a.ts`,
  ]);
});
