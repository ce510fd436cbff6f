// All checks of the project. They run side by side; the last line is the sum.
// usage: npm test
import { glob } from 'node:fs/promises';
import { buildWeb } from './lib/buildWeb.mjs';
import {
  checkImports,
  checkStyle,
  checkTypes,
  oneCheck,
  runJest,
  runNodeTests,
} from './lib/checks.mjs';
import { root } from './lib/project.mjs';
import { runChecks } from './lib/report.mjs';

const findFiles = (pattern) => Array.fromAsync(glob(pattern, { cwd: root }));

const build = buildWeb();

const runFlows = async () => {
  const folder = await build.catch(() => undefined);
  return folder
    ? runNodeTests(await findFiles('scripts/flows/*.flow.mjs'), { APP_BUILD: folder })
    : oneCheck(false, 'There is no build to try them on.');
};

await runChecks([
  ['types', () => checkTypes()],
  ['lint and format', () => checkStyle()],
  ['import borders', () => checkImports()],
  ['tests of the scripts', async () => runNodeTests(await findFiles('scripts/lib/*.test.mjs'))],
  ['unit and screen tests', () => runJest()],
  ['browser build', () => build.then(() => oneCheck(true))],
  ['browser flows', runFlows],
]);
