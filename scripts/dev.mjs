// Runs the app on Expo's development server, which shows changes while they are written.
// usage: npm run dev [-- COUNTRY] [OPTION ...]
import { cp, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { copyTextReader } from './lib/copyTextReader.mjs';
import { demoEnvironment, insertEnvironment } from './lib/demoEnvironment.mjs';
import { root, runTool, tools } from './lib/project.mjs';
import { readCountry } from './lib/readCountry.mjs';

const [country, ...options] = readCountry(process.argv.slice(2));

// This server can't put the build environment into the page, so it gets pages that have it.
const publicFolder = 'dist/public';
const page = path.join(root, publicFolder, 'index.html');

await cp(path.join(root, 'public'), path.join(root, publicFolder), { recursive: true });
await copyTextReader(path.join(root, publicFolder));
await writeFile(page, insertEnvironment(await readFile(page, 'utf8'), demoEnvironment(country)));

const { ok } = await runTool(tools.expo, ['start', '--web', '--localhost', ...options], {
  env: {
    EXPO_PUBLIC_FOLDER: publicFolder,
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_TYPESCRIPT_SETUP: '1',
    EXPO_UNSTABLE_HEADLESS: '1',
  },
  show: true,
});
process.exitCode = ok ? 0 : 1;
