// Finds the stubs that the mock back end's routes name, and writes the table that leads to their
// files. Run it after adding, moving or renaming a stub. With --check it only compares.
import { readdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { root } from './lib/project.mjs';

const backend = path.join(root, 'src/mocks/backend');
const stubs = path.join(root, 'src/mocks/stubs');
const table = path.join(backend, 'stubTable.ts');

const readSources = async (folder) => {
  const entries = await readdir(folder, { recursive: true });
  const names = entries
    .map((name) => name.split(path.sep).join('/'))
    .filter((name) => /^(?!kit\/).*(?<!\.test)\.ts$/.test(name))
    .sort();
  return Promise.all(
    names.map(async (name) => ({ name, text: await readFile(path.join(folder, name), 'utf8') })),
  );
};

const findAll = (text, pattern) => [...text.matchAll(pattern)].map(([, name]) => name);

const routes = (await readSources(backend)).filter(({ name }) => name !== 'stubTable.ts');
const wanted = new Set(
  routes.flatMap(({ text }) =>
    findAll(text, /\b(?:fixed|each|handler|callStub)(?:<[^(]*>)?\(\s*'(\w+)'/g),
  ),
);

const files = new Map();
for (const { name, text } of await readSources(stubs)) {
  for (const stub of findAll(text, /^export const (\w+)/gm)) {
    if (wanted.has(stub) && files.has(stub)) {
      throw new Error(`Two stubs are called ${stub}: in ${files.get(stub)} and ${name}`);
    }
    files.set(stub, name);
  }
}

const isFound = (stub) => files.has(stub);
const sorted = [...wanted].sort();
const rows = sorted.filter(isFound).map((stub) => {
  const start = `  ${stub}: () =>`;
  const load = `require('~/mocks/stubs/${files.get(stub).slice(0, -3)}'),\n`;
  return start.length + load.length > 100 ? `${start}\n    ${load}` : `${start} ${load}`;
});
const missing = sorted.filter((stub) => !isFound(stub)).map((stub) => `  '${stub}',\n`);

const content = `// Written by scripts/writeStubTable.mjs: run it instead of editing this file.

/**
 * The file of each stub that a route names, loaded on first use. Not by \`import()\`: what several
 * files loaded that way have in common becomes part of the app's first download.
 */
export const stubTable: Readonly<Record<string, () => Readonly<Record<string, unknown>>>> = {
${rows.join('')}};

/** Stubs that nobody has written yet. Their routes answer as if they did not exist. */
export const missingStubs: readonly string[] = [
${missing.join('')}];
`;

const withoutSpace = (text) => text.replace(/\s/g, '');
const present = await readFile(table, 'utf8').catch(() => '');
const isCurrent = withoutSpace(present) === withoutSpace(content);
if (process.argv.includes('--check')) {
  if (!isCurrent) {
    console.error('The table of stubs is old: run node scripts/writeStubTable.mjs');
    process.exitCode = 1;
  }
} else {
  await writeFile(table, content);
  console.log(`${rows.length} stubs found, ${missing.length} missing.`);
}
