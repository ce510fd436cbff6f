// Builds the app for the phones, down to the byte code that they run, so that every phone variant
// is proved to resolve and to compile. Needs 4 GB of memory, hence no part of npm test.
// usage: node scripts/run.mjs scripts/phoneBundles.mjs
import { glob, rm } from 'node:fs/promises';
import path from 'node:path';
import { exportEnvironment } from './lib/buildWeb.mjs';
import { oneCheck } from './lib/checks.mjs';
import { root, runTool, tools } from './lib/project.mjs';
import { runChecks } from './lib/report.mjs';

const folder = path.join(root, 'dist/phones');

await rm(folder, { recursive: true, force: true });
const bundles = runTool(
  tools.expo,
  ['export', '--platform', 'ios', '--platform', 'android', '--output-dir', folder],
  { env: exportEnvironment },
);

const checkByteCode = async (platform) => {
  const { ok, output } = await bundles;
  const files = await Array.fromAsync(glob(`_expo/static/js/${platform}/*.hbc`, { cwd: folder }));
  return oneCheck(ok && files.length > 0, output);
};

await runChecks([
  ['iOS bundle', () => checkByteCode('ios')],
  ['Android bundle', () => checkByteCode('android')],
]);
