import { readFile, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';

const numberOfParts = 5;

/** Browsers then compile all functions while they wait for the file, not each at its first call. */
export const compileAhead = '//# allFunctionsCalledOnLoad\n';

/** Named after the entry; the name of the bundler's own file begins with underscores. */
const firstFileTag = /<script src="([^"]+\/(?!_)[^"/]+)\.js" defer><\/script>/;

/** A module ends with its number and those of its imports; `paths` has the ones that load later. */
const endOfModule = /,(\d+),(\[[\d,]*\]|\{"0":.*\})\);\s*$/;

const parseModule = (text) => {
  const [, id, imports] = endOfModule.exec(text);
  const { paths = {}, ...numbers } = JSON.parse(imports);
  return [Number(id), { text, imports: Object.values(numbers).filter((id) => !(id in paths)) }];
};

const sizeOf = (pieces) => pieces.reduce((size, piece) => size + piece.length, 0);

/** Cuts pieces of code into parts of about the same size. */
const divide = (pieces, count) => {
  const size = sizeOf(pieces);
  const parts = Array.from({ length: count }, () => []);
  let end = 0;
  for (const piece of pieces) {
    const middle = end + piece.length / 2;
    end += piece.length;
    parts[Math.min(count - 1, Math.floor((middle * count) / size))].push(piece);
  }
  return parts.filter((part) => part.length > 0);
};

/**
 * Cuts a file of the bundler between its modules. The first part has what the entry imports first, as
 * far as there is room, and runs it.
 */
export const splitModules = (code, count) => {
  const pieces = code.trimEnd().split(/\n(?=__[dr]\()/);
  const start = pieces.findIndex((piece) => piece.startsWith('__d('));
  const end = pieces.findIndex((piece) => piece.startsWith('__r('));
  const modules = new Map(pieces.slice(start, end).map(parseModule));
  const calls = pieces.slice(end);
  const [entry, ...before] = calls.map((call) => Number(/\d+/.exec(call))).reverse();

  const collect = (ids) => {
    const found = new Set(ids);
    for (const id of found) {
      for (const imported of modules.get(id).imports) {
        found.add(imported);
      }
    }
    return found;
  };
  const textOf = (ids) => [...ids].map((id) => modules.get(id).text);

  const first = [];
  for (const id of [...before.reverse(), ...modules.get(entry).imports]) {
    if (sizeOf(textOf(collect([...first, id]))) > code.length / count) {
      break;
    }
    first.push(id);
  }
  const ofFirst = collect(first);
  const rest = [...modules.keys()].filter((id) => !ofFirst.has(id));
  const parts = [
    [...pieces.slice(0, start), ...textOf(ofFirst), ...first.map((id) => `__r(${id});`)],
    ...divide(textOf(rest), count - 1),
  ];
  parts.at(-1).push(...calls);
  return parts.map((part) => `${part.join('\n')}\n`);
};

/**
 * Most of the start is compiling the first file, on which browsers put a single processor. Its parts
 * are compiled at the same time, and run in their order.
 */
export const splitFirstFile = async (pageFolder) => {
  const page = path.join(pageFolder, 'index.html');
  const html = await readFile(page, 'utf8');
  const [tag, address] = firstFileTag.exec(html) ?? [];
  if (!tag) {
    throw new Error('The page names no first file.');
  }
  const file = path.join(pageFolder, `${address}.js`);
  const parts = splitModules(await readFile(file, 'utf8'), numberOfParts);
  const tags = await Promise.all(
    parts.map(async (part, index) => {
      const name = `${address}-${index + 1}.js`;
      await writeFile(path.join(pageFolder, name), compileAhead + part);
      return `<script src="${name}" defer></script>`;
    }),
  );
  await writeFile(page, html.replace(tag, tags.join('')));
  await rm(file);
};
