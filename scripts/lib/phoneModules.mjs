// What goes into the phones' bundle, found in two seconds: as the bundler finds it, but by the text.
import { readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { root } from './project.mjs';

const require = createRequire(import.meta.url);
const { resolve } = require('metro-resolver');
const { resolver } = require('../../metro.config.js');
const { main } = require('../../package.json');

/**
 * Asks with `has`, so that an answer of null, such as for a folder without package.json, is
 * remembered as well. Answers hold for the whole process: files that change meanwhile aren't
 * noticed.
 */
const remember = (read) => {
  const answers = new Map();
  return (key) => {
    if (!answers.has(key)) {
      answers.set(key, read(key));
    }
    return answers.get(key);
  };
};

const fileSystemLookup = remember((file) => {
  const found = statSync(file, { throwIfNoEntry: false });
  return found
    ? { exists: true, type: found.isFile() ? 'f' : 'd', realPath: file }
    : { exists: false };
});

const getPackage = remember((file) =>
  fileSystemLookup(file).exists ? JSON.parse(readFileSync(file, 'utf8')) : null,
);

/**
 * Climbs to the nearest package.json: for node_modules/a/lib/b.js that is the one in
 * node_modules/a, with lib/b.js as the relative path. The root's own is never looked at, so the
 * app's modules give null.
 */
const getPackageForModule = (module) => {
  let rootPath = path.dirname(module);
  while (rootPath !== root && path.basename(rootPath) !== 'node_modules') {
    const packageJson = getPackage(path.join(rootPath, 'package.json'));
    if (packageJson) {
      return { packageJson, rootPath, packageRelativePath: path.relative(rootPath, module) };
    }
    rootPath = path.dirname(rootPath);
  }
  return null;
};

const findAsset = (folder, name, extension) => {
  const file = path.join(folder, name + extension);
  return fileSystemLookup(file).exists ? [file] : null;
};

/**
 * With `preferNativePlatform`, a name is tried with .ios or .android first, then with .native,
 * then plain.
 */
const context = {
  ...resolver,
  mainFields: resolver.resolverMainFields,
  assetExts: new Set(resolver.assetExts),
  fileSystemLookup,
  doesFileExist: (file) => fileSystemLookup(file).type === 'f',
  getPackage,
  getPackageForModule,
  resolveAsset: findAsset,
  preferNativePlatform: true,
  unstable_logWarning() {},
};

const importedName = /\b(from|import|require)\s*\(?\s*['"]([^'"\n]+)['"]/g;

/**
 * The keyword matters because a package can export different files to `import` and to `require`.
 */
const findModule = (from, keyword, name, platform) => {
  try {
    const isESMImport = keyword !== 'require';
    return resolve({ ...context, originModulePath: from, isESMImport }, name, platform).filePath;
  } catch {
    // Optional packages, and words in comments that look like an import.
    return undefined;
  }
};

/** The texts of all modules by their path, for both platforms together. */
export const readPhoneModules = () => {
  const texts = new Map();
  for (const platform of ['ios', 'android']) {
    // Begins anew for each platform, as the same name can lead to another file there. The texts
    // are shared, so a file that both use is read once.
    const modules = new Set([path.join(root, main)]);
    // Modules found below join the set during this loop and get their turn; one that is there
    // already isn't repeated, so circular imports end.
    for (const module of modules) {
      const text = texts.get(module) ?? readFileSync(module, 'utf8');
      texts.set(module, text);
      for (const [, keyword, name] of text.matchAll(importedName)) {
        const found = findModule(module, keyword, name, platform);
        // Pictures and JSON have no code to search.
        if (found && /\.[cm]?[jt]sx?$/.test(found)) {
          modules.add(found);
        }
      }
    }
  }
  // Paths get forward slashes on every system, since callers look them up and compare their
  // beginnings, as with src/platform/.
  return new Map(
    [...texts].map(([module, text]) => [
      path.relative(root, module).split(path.sep).join('/'),
      text,
    ]),
  );
};
