// Phones run the app in React Native's own script engine. Whoever calls what it lacks ends the app there,
// and neither types nor browsers notice.

/**
 * The engine for which the list below holds. After an upgrade, `core-js-compat`, which comes with Babel,
 * tells what is still missing: what has no newer-or-equal `hermes` in its data.json. That also names what
 * is there with a small flaw, such as everything older than ES2023.
 */
export const engineVersion = '260318099';

/** Typed arrays also lack `toHex`, `toReversed`, `toSorted` and `with`, which others have too. */
export const missingInEngine = [
  'Array.fromAsync',
  'Array.prototype.toSorted',
  'ArrayBuffer.prototype.transfer',
  'ArrayBuffer.prototype.transferToFixedLength',
  'AsyncDisposableStack',
  'Atomics',
  'DataView.prototype.getFloat16',
  'DataView.prototype.setFloat16',
  'DisposableStack',
  'FinalizationRegistry',
  'Float16Array',
  'Intl.DateTimeFormat.prototype.formatRange',
  'Intl.DateTimeFormat.prototype.formatRangeToParts',
  'Intl.DateTimeFormat.prototype.formatToParts',
  'Intl.DisplayNames',
  'Intl.DurationFormat',
  'Intl.ListFormat',
  'Intl.Locale',
  'Intl.NumberFormat.prototype.formatRange',
  'Intl.NumberFormat.prototype.formatRangeToParts',
  'Intl.NumberFormat.prototype.formatToParts',
  'Intl.PluralRules',
  'Intl.RelativeTimeFormat',
  'Intl.Segmenter',
  'Intl.supportedValuesOf',
  'Iterator.concat',
  'Iterator.zip',
  'Iterator.zipKeyed',
  'JSON.isRawJSON',
  'JSON.rawJSON',
  'Map.prototype.getOrInsert',
  'Map.prototype.getOrInsertComputed',
  'Math.f16round',
  'RegExp.escape',
  'SharedArrayBuffer',
  'SuppressedError',
  'Symbol.asyncDispose',
  'Symbol.dispose',
  'Uint8Array.fromBase64',
  'Uint8Array.fromHex',
  'Uint8Array.prototype.setFromBase64',
  'Uint8Array.prototype.setFromHex',
  'Uint8Array.prototype.toBase64',
  'WeakMap.prototype.getOrInsert',
  'WeakMap.prototype.getOrInsertComputed',
];

/** A module that names a function without calling it asks first whether it is there. */
const createPatterns = (path) => {
  const parts = path.split('.');
  const name = parts.at(-1);
  const call = String.raw`(\?\.)?\(`;
  if (parts.length === 1) {
    return {
      use: new RegExp(`(?<![.\\w'"])${name}\\b`),
      question: new RegExp(`typeof ${name}\\b`),
    };
  }
  return {
    use: new RegExp(parts.includes('prototype') ? `[^.]\\.${name}${call}` : `\\b${path}\\b`),
    question: new RegExp(`\\.${name}\\b(?!${call})`),
  };
};

/** Functions that the app adds to the engine at its start. */
const findAdded = (modules) =>
  [...modules]
    .filter(([file]) => file.startsWith('src/platform/'))
    .flatMap(([, text]) => [...text.matchAll(/defineProperty\(([\w.]+), '(\w+)'/g)])
    .map(([, owner, name]) => `${owner}.${name}`);

/** Takes the texts of modules by path, and gives one line for each function that a phone lacks. */
export const findMissingFunctions = (modules) => {
  const added = new Set(findAdded(modules));
  return missingInEngine
    .filter((path) => !added.has(path))
    .flatMap((path) => {
      const { use, question } = createPatterns(path);
      return [...modules]
        .filter(([, text]) => use.test(text) && !question.test(text))
        .map(([file]) => `${file}: uses ${path}, which phones lack`);
    });
};
