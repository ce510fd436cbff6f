// Phones run animations and gestures on a thread of their own, which ends the app when it calls a
// function that wasn't made for it. Browsers have one thread, so nothing shows there.
import { glob, readFile } from 'node:fs/promises';
import path from 'node:path';
import { transformAsync } from '@babel/core';
import { root } from './project.mjs';

const packages = /^react-native-(reanimated|worklets)$/;
const animated = /react-native-(reanimated|worklets|gesture-handler)|'worklet'/;

/** The plugin keeps the text of each function for the other thread, with the names from outside. */
const outsideNames = /let\s*\[([^\]]*)\]\s*=\s*this\.__closure;(.*)$/s;

const transform = async (file, text) => {
  const { code } = await transformAsync(text, {
    filename: path.join(root, file),
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript', ...(file.endsWith('x') ? ['jsx'] : [])] },
    plugins: ['react-native-worklets/plugin'],
  });
  return code;
};

const findCalledNames = (code) =>
  [...code.matchAll(/^\s*code: (".*"),?$/gm)].flatMap(([, literal]) => {
    const [, names = '', body = ''] = outsideNames.exec(JSON.parse(literal)) ?? [];
    return names
      .split(',')
      .filter(
        (name) => name && new RegExp(`(^|[^.\\w$])${name.replace('$', '\\$')}\\(`).test(body),
      );
  });

const findImport = (text, name) =>
  [...text.matchAll(/import [^;]*?\{([^}]*)\} from '([^']+)'/g)].find(([, names]) =>
    names.split(',').some((entry) => entry.trim() === name),
  )?.[2];

/** Whether this file has the function, and not as one for the other thread. */
const isOrdinary = (code, name) =>
  new RegExp(`\\b(const ${name} = (async )?(<[^(]*)?\\(|function ${name}\\()`).test(code);

/** Takes the sources by path and gives one line for each call that ends the app. */
export const findWrongCalls = async (files) => {
  const codes = new Map();
  for (const [file, text] of files) {
    codes.set(file, animated.test(text) ? await transform(file, text) : text);
  }
  const findOwner = (file, name) => {
    const source = findImport(files.get(file), name);
    if (!source) {
      return file;
    }
    const target = source.startsWith('~/')
      ? `src/${source.slice(2)}`
      : path.posix.join(path.posix.dirname(file), source);
    return packages.test(source)
      ? undefined
      : [`${target}.ts`, `${target}.tsx`].find((candidate) => files.has(candidate));
  };
  return [...files.keys()].flatMap((file) =>
    [...new Set(findCalledNames(codes.get(file)))]
      .filter((name) => isOrdinary(codes.get(findOwner(file, name)) ?? '', name))
      .map((name) => `${file}: calls ${name}, which lacks 'worklet'`),
  );
};

export const readSources = async () => {
  const names = await Array.fromAsync(glob('src/**/*.{ts,tsx}', { cwd: root }));
  const sources = names.filter((name) => !/\.(test|web)\.tsx?$|\.d\.ts$/.test(name)).sort();
  return new Map(
    await Promise.all(
      sources.map(async (name) => [
        name.split(path.sep).join('/'),
        await readFile(path.join(root, name), 'utf8'),
      ]),
    ),
  );
};
