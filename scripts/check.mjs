// Types, lint, import borders and tests of some folders or files, in seconds.
// usage: npm run check -- FOLDER ...
import { glob, stat } from 'node:fs/promises';
import path from 'node:path';
import { checkImports, checkStyle, checkTypes, runJest, runNodeTests } from './lib/checks.mjs';
import { root } from './lib/project.mjs';
import { runChecks } from './lib/report.mjs';

const folders = process.argv
  .slice(2)
  .map((folder) => path.relative(root, path.resolve(root, folder)).split(path.sep).join('/'));

const isTest = /\.(test|flow)\.\w+$/;

/** Of a file that has no tests itself, those beside it. */
const findJestTests = async (folder) =>
  isTest.test(folder) || (await stat(path.join(root, folder))).isDirectory()
    ? folder
    : `${path.dirname(folder)}/[^/]+$`;

const findNodeTests = async (folder) =>
  (await stat(path.join(root, folder))).isDirectory()
    ? Array.fromAsync(glob(`${folder}/**/*.{test,flow}.mjs`, { cwd: root }))
    : [folder].filter((file) => /\.(test|flow)\.mjs$/.test(file));

if (folders.length === 0 || folders.includes('')) {
  console.error('usage: npm run check -- FOLDER ...   (npm test checks everything)');
  process.exit(1);
}

const jestTests = await Promise.all(folders.map(findJestTests));
const nodeTests = (await Promise.all(folders.map(findNodeTests))).flat();

await runChecks([
  ['types', () => checkTypes(folders)],
  ['lint and format', () => checkStyle(folders)],
  ['import borders', () => checkImports(folders)],
  ['unit and screen tests', () => runJest(jestTests)],
  ...(nodeTests.length > 0 ? [['browser flows and scripts', () => runNodeTests(nodeTests)]] : []),
]);
