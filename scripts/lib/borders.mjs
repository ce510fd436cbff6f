// Which folder may import which. Compares where imports lead, not how they are written.
import { readdir, readFile } from 'node:fs/promises';
import path from 'node:path';
import { root } from './project.mjs';

/** Native packages that only draw or move things, alike on every platform. */
const drawingPackages = new Set([
  'expo-blur',
  'expo-linear-gradient',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-sortables',
  'react-native-svg',
  'react-native-worklets',
]);
const isNativePackage = (name) => {
  const [packageName] = name.split('/');
  return (
    /^(expo-|react-native-|@react-native-|jail-monkey$|lottie-react-native$)/.test(packageName) &&
    !drawingPackages.has(packageName)
  );
};

/** From the ground up. Each folder imports only from those before it. */
const floors = [
  'src/platform/',
  'src/base/',
  'src/api/',
  'src/content/',
  'src/core/',
  'src/ui/components/',
  'src/ui/views/',
  'src/ui/scenes/',
  'src/dev/',
  'src/ui/navigation5/',
  'src/app/',
  'src/mocks/',
  'src/ui-catalog/',
];
const floorOf = (file) => floors.findIndex((floor) => file.startsWith(floor));

const featureOf = (file) => /^src\/ui\/scenes\/([^/]+)\//.exec(file)?.[1];
const isShared = (file) => /^src\/ui\/scenes\/[^/]+\/shared\//.test(file);
const isTest = (file) => /\.test\.tsx?$|\/testing\//.test(file);
/** The folders that only import() may load. */
const isOptional = (file) => /^src\/(mocks|ui-catalog)\//.test(file);
/** Names the catalogue's pages, and holds none. */
const catalogTable = 'src/ui-catalog/uiCatalogSceneLibrary.ts';

/** Each rule says what is wrong with an import, or nothing. */
const rules = [
  ({ from, to }) =>
    !isOptional(to) &&
    floorOf(to) > floorOf(from) &&
    `${floors[floorOf(to)]} lies above ${floors[floorOf(from)] ?? 'a folder without a floor'}`,
  ({ from, to }) =>
    featureOf(from) &&
    featureOf(to) &&
    featureOf(to) !== featureOf(from) &&
    !isShared(to) &&
    'of another feature, only its shared folder is open',
  ({ from, to, isLazy }) =>
    !isLazy &&
    to !== catalogTable &&
    isOptional(to) &&
    !isOptional(from) &&
    "the app's first download holds no mocks and no catalogue: use import()",
  ({ to }) => to.includes('/testing/') && 'the app imports no helpers of its tests',
  ({ from, packageName }) =>
    packageName &&
    isNativePackage(packageName) &&
    !from.startsWith('src/platform/') &&
    'native packages belong behind src/platform',
];

/** A module that keeps a colour of the bank shows the old one after they have changed. */
const keptColor =
  /^(?:export )?const [^;=]*=\s*(?:StyleSheet\.create\([^;]*)?colorScheme\.(?!staticColors)/m;

const names = String.raw`[\w$\s,*{}]+`;
const statement = new RegExp(
  String.raw`^(import|export)\s+(type\s+)?(?:(${names})\sfrom\s+)?['"]([^'"\n]+)['"]`,
  'gm',
);
const call = /\b(import|require)\(\s*['"]([^'"\n]+)['"]\s*\)/g;

/** `import { type A }` leaves nothing in the built app, like `import type`. */
const isTypesOnly = (clause) =>
  /^\{[^}]*\}$/.test(clause) &&
  clause
    .slice(1, -1)
    .split(',')
    .every((name) => name.trim() === '' || name.trim().startsWith('type '));

const readImports = (text) => [
  ...[...text.matchAll(statement)]
    .filter(([, , type, clause]) => !type && !isTypesOnly(clause?.trim() ?? ''))
    .map(([, , , , name]) => ({ name, isLazy: false })),
  ...[...text.matchAll(call)].map(([, kind, name]) => ({ name, isLazy: kind === 'import' })),
];

const endings = ['', '.ts', '.tsx', '/index.ts', '/index.tsx'].concat(
  ['web', 'native', 'ios', 'android'].flatMap((side) => [`.${side}.ts`, `.${side}.tsx`]),
);

/** All files that an import can mean: a pair of platform variants counts twice. */
const resolveImport = (files, from, name) => {
  const target = name.startsWith('~/')
    ? `src/${name.slice(2)}`
    : path.posix.join(path.posix.dirname(from), name);
  return endings.map((ending) => target + ending).filter((file) => files.has(file));
};

const anyImport = /\b(?:from|import\(|import)\s*'([^'\n]+)'/g;

/** What lies in a feature's shared folder, though no other feature uses it, nor what others use needs it. */
const findUnshared = (files) => {
  const used = new Map(
    [...files]
      .filter(([from]) => !isTest(from))
      .map(([from, text]) => [
        from,
        [...text.matchAll(anyImport)]
          .flatMap(([, name]) => resolveImport(files, from, name))
          .filter(isShared),
      ]),
  );
  const open = new Set(
    [...used].flatMap(([from, list]) => list.filter((to) => featureOf(to) !== featureOf(from))),
  );
  // Grows on the way.
  for (const file of open) {
    for (const to of used.get(file)) {
      open.add(to);
    }
  }
  return [...used.keys()].filter((file) => isShared(file) && !open.has(file));
};

const findCycles = (edges) => {
  const cycles = [];
  const done = new Set();
  const visit = (file, trail) => {
    const start = trail.indexOf(file);
    if (start >= 0) {
      cycles.push([...trail.slice(start), file]);
    }
    if (start >= 0 || done.has(file)) {
      return;
    }
    const longer = [...trail, file];
    for (const next of edges.get(file) ?? []) {
      visit(next, longer);
    }
    done.add(file);
  };
  for (const file of edges.keys()) {
    visit(file, []);
  }
  return cycles;
};

/** Takes the sources by path and gives one line for each forbidden import, misplaced file and cycle. */
export const findViolations = (files) => {
  const violations = [];
  const edges = new Map();
  for (const [from, text] of files) {
    const targets = new Set();
    edges.set(from, targets);
    for (const { name, isLazy } of readImports(text)) {
      const isOwn = name.startsWith('~/') || name.startsWith('.');
      const found = isOwn
        ? resolveImport(files, from, name).map((to) => ({ from, to, isLazy }))
        : [{ from, to: '', isLazy, packageName: name }];
      for (const link of found) {
        const complaints = isTest(from) ? [] : rules.map((rule) => rule(link)).filter(Boolean);
        violations.push(
          ...complaints.map((complaint) => `${from}: imports ${link.to || name}: ${complaint}`),
        );
        if (link.to && !isLazy) {
          targets.add(link.to);
        }
      }
    }
    if (/\/index\.tsx?$/.test(from) && /^(\s*export\b[^;]*\bfrom\s[^;]*;)+\s*$/.test(text)) {
      violations.push(`${from}: only exports other files again: import those directly`);
    }
    if (!isTest(from) && keptColor.test(text)) {
      violations.push(`${from}: keeps colours of the bank from its start: read them while drawing`);
    }
    if (/\.(web|native|ios|android)\.tsx?$/.test(from) && !from.startsWith('src/platform/')) {
      violations.push(`${from}: platform variants belong in src/platform`);
    }
  }
  return [
    ...violations,
    ...findUnshared(files).map(
      (file) => `${file}: no other feature uses it: it belongs in the folder internal`,
    ),
    ...findCycles(edges).map((cycle) => `${cycle[0]}: import cycle: ${cycle.join(' > ')}`),
  ];
};

export const checkBorders = async () => {
  const entries = await readdir(path.join(root, 'src'), { recursive: true, withFileTypes: true });
  const names = entries
    .filter((entry) => entry.isFile() && /\.tsx?$/.test(entry.name))
    .map((entry) => path.join(entry.parentPath, entry.name))
    .sort();
  const texts = await Promise.all(names.map((name) => readFile(name, 'utf8')));
  return findViolations(
    new Map(
      names.map((name, index) => [
        path.relative(root, name).split(path.sep).join('/'),
        texts[index],
      ]),
    ),
  );
};
