// The checks behind `npm test` and `npm run check`. Each gives how many tests passed and failed, and
// what to read about the failed ones.
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import os from 'node:os';
import path from 'node:path';
import { run } from 'node:test';
import { stripVTControlCharacters } from 'node:util';
import { checkBorders } from './borders.mjs';
import { root, runTool, tools } from './project.mjs';

export const oneCheck = (ok, output) => ({ passed: ok ? 1 : 0, failed: ok ? 0 : 1, output });

const projects = {
  browser: 'tsconfig.json',
  iOS: 'tsconfig.ios.json',
  Android: 'tsconfig.android.json',
};
const platforms = Object.keys(projects);

const isIn = (folders) => (line) =>
  folders.some(
    (folder) =>
      line === folder || (/^[/(:]/.test(line.slice(folder.length)) && line.startsWith(folder)),
  );

const listTypeErrors = async (platform) => {
  const { ok, output } = await runTool(tools.tsc, [
    ...['-p', projects[platform], '--pretty', 'false'],
    // Only what changed since the last check is read anew.
    ...['--incremental', '--tsBuildInfoFile', `node_modules/.cache/types/${platform}.json`],
  ]);
  // The lines that explain an error are indented.
  return ok ? [] : output.split(/\n(?=\S)/);
};

/**
 * On all platforms. With folders, only what is wrong in them counts, as others may be at work elsewhere;
 * but a change here is often the reason, so it is told.
 */
export const checkTypes = async (folders = []) => {
  const lists = await Promise.all(platforms.map(listTypeErrors));
  const errors = [...new Set(lists.flat())].map((error) => {
    const concerned = platforms.filter((_, index) => lists[index].includes(error));
    const isEverywhere = concerned.length === platforms.length;
    return isEverywhere ? error : `${error}\n  (${concerned.join(', ')} only)`;
  });
  const isElsewhere = (error) =>
    folders.length > 0 && /^\S+\(\d+,\d+\): /.test(error) && !isIn(folders)(error);
  const here = errors.filter((error) => !isElsewhere(error));
  const elsewhere = errors.filter(isElsewhere);
  return {
    ...oneCheck(here.length === 0, here.join('\n')),
    note:
      elsewhere.length > 0 ? `Type errors in other folders:\n${elsewhere.join('\n')}` : undefined,
  };
};

export const checkStyle = async (folders = ['.']) => {
  const { ok, output } = await runTool(tools.biome, [
    'check',
    '--error-on-warnings',
    '--max-diagnostics=50',
    '--no-errors-on-unmatched',
    ...folders,
  ]);
  return oneCheck(ok, `${output}\n"npm run format" mends what is FIXABLE.`);
};

export const checkImports = async (folders = []) => {
  const violations = await checkBorders();
  const relevant = folders.length === 0 ? violations : violations.filter(isIn(folders));
  return oneCheck(relevant.length === 0, relevant.join('\n'));
};

/** Unit and screen tests. */
export const runJest = async (folders = []) => {
  const folder = await mkdtemp(path.join(os.tmpdir(), 'jest-result-'));
  const file = path.join(folder, 'result.json');
  const { ok, output } = await runTool(tools.jest, [
    '--json',
    `--outputFile=${file}`,
    '--maxWorkers=50%',
    '--passWithNoTests',
    ...folders.map((name) => `^${path.join(root, name)}(/|$)`),
  ]);
  const result = await readFile(file, 'utf8').then(JSON.parse, () => undefined);
  await rm(folder, { recursive: true });
  if (!result) {
    return oneCheck(false, output);
  }
  // A file that can't be loaded has no tests that could fail.
  const failed = result.numFailedTests + result.numRuntimeErrorTestSuites;
  const messages = result.testResults.filter(({ status }) => status === 'failed');
  return {
    passed: result.numPassedTests,
    failed: failed === 0 && !ok ? 1 : failed,
    output:
      messages.map(({ name, message }) => `${path.relative(root, name)}\n${message}`).join('\n') ||
      output,
  };
};

const describeFailure = ({ name, details }) => {
  const error = details.error.cause ?? details.error;
  return `\n${name}\n${stripVTControlCharacters(error.stack ?? String(error))}`;
};

/** Tests that Node runs itself: browser flows and the tests of these scripts. */
export const runNodeTests = (files, env = {}) =>
  new Promise((resolve) => {
    const output = [];
    run({ files, concurrency: 3, cwd: root, env: { ...process.env, ...env } })
      .on('test:fail', (event) => output.push(describeFailure(event)))
      // Says why a file could not be loaded.
      .on('test:stderr', ({ message }) => output.push(message.trim()))
      .on('test:summary', ({ file, counts }) => {
        if (!file) {
          resolve({
            passed: counts.passed,
            failed: counts.failed + counts.cancelled,
            output: output.join('\n'),
          });
        }
      })
      .resume();
  });
