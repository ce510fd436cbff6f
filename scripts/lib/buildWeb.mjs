import { createHash, randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { readdir, readFile, rename, rm, stat, utimes } from 'node:fs/promises';
import path from 'node:path';
import { copyTextReader } from './copyTextReader.mjs';
import { root, runTool, tools } from './project.mjs';
import { splitFirstFile } from './splitFirstFile.mjs';

const sources = [
  'src',
  'public',
  'assets',
  'app.config.js',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package.json',
  'package-lock.json',
  'scripts/lib/joinSmallFiles.mjs',
  'scripts/lib/splitFirstFile.mjs',
];
const buildsToKeep = 4;

/** Leaves the bundler's files as they are, to see whether an upgrade has changed their format. */
const isPlain = Boolean(process.env.PLAIN_BUNDLE);

/** For `buildWeb`: the component catalogue in place of the app. */
export const catalog = { name: 'catalog', entry: 'src/ui-catalog/index.ts' };

export const exportEnvironment = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Modules then run when they are first used, and are an eighth smaller. */
const webEnvironment = { ...exportEnvironment, EXPO_UNSTABLE_LIVE_BINDINGS: '0' };

const listFiles = async (source) => {
  const location = path.join(root, source);
  if (!(await stat(location)).isDirectory()) {
    return [source];
  }
  const entries = await readdir(location, { recursive: true, withFileTypes: true });
  return entries
    .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
    .map((entry) => path.relative(root, path.join(entry.parentPath, entry.name)));
};

const fingerprint = async (entry) => {
  // An entry may lie beside what it needs.
  const existing = [...sources, path.dirname(entry)].filter((source) =>
    existsSync(path.join(root, source)),
  );
  const files = [...new Set((await Promise.all(existing.map(listFiles))).flat())].sort();
  const contents = await Promise.all(files.map((file) => readFile(path.join(root, file))));
  const hash = createHash('sha256').update(isPlain ? 'plain' : '');
  files.forEach((file, index) => {
    hash.update(`\n${file}\n${contents[index].length}\n`).update(contents[index]);
  });
  return hash.digest('hex').slice(0, 16);
};

/** Builds of earlier sources stay for a while: a server or a test may still be using one. */
const removeOldBuilds = async (folder) => {
  const names = (await readdir(folder)).filter((name) => !name.includes('.'));
  const builds = await Promise.all(
    names.map(async (name) => {
      // Somebody else may be removing it at the same time.
      const found = await stat(path.join(folder, name)).catch(() => undefined);
      return { name, time: found?.mtimeMs ?? 0 };
    }),
  );
  builds.sort((a, b) => b.time - a.time);
  await Promise.all(
    builds
      .slice(buildsToKeep)
      .map(({ name }) => rm(path.join(folder, name), { recursive: true, force: true })),
  );
};

/**
 * Builds the app for browsers, unless a build of the same sources exists, and gives its folder.
 * `name` is the folder under dist/ that holds the builds of this entry.
 */
export const buildWeb = async ({ name = 'app', entry = 'src/app/index.ts', onStart } = {}) => {
  const builds = path.join(root, 'dist', name);
  const build = path.join(builds, await fingerprint(entry));
  if (existsSync(build)) {
    await utimes(build, new Date(), new Date());
    return build;
  }
  onStart?.();
  const unfinished = `${build}.${randomUUID()}`;
  const { ok, output } = await runTool(
    tools.expo,
    ['export', '--platform', 'web', '--output-dir', unfinished],
    { env: { ...webEnvironment, APP_ENTRY: entry } },
  );
  if (!ok) {
    await rm(unfinished, { recursive: true, force: true });
    throw new Error(`The browser build failed.\n${output}`);
  }
  await copyTextReader(unfinished);
  if (!isPlain) {
    await splitFirstFile(unfinished);
  }
  try {
    await rename(unfinished, build);
  } catch (error) {
    await rm(unfinished, { recursive: true, force: true });
    // Somebody else may have finished the same build in the meantime.
    if (!existsSync(build)) {
      throw error;
    }
  }
  await removeOldBuilds(builds);
  return build;
};
