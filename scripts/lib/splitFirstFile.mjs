import { readFile, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';

const numberOfParts = 3;

/** Browsers then compile all functions while they wait for the file, not each at its first call. */
export const compileAhead = '//# allFunctionsCalledOnLoad\n';

/** Named after the entry; the name of the bundler's own file begins with underscores. */
const firstFileTag = /<script src="([^"]+\/(?!_)[^"/]+)\.js" defer><\/script>/;

/** Cuts a file of the bundler between its modules, into parts of about the same size. */
export const splitModules = (code, count) => {
  const parts = [];
  let start = 0;
  for (let number = 1; number < count; number += 1) {
    const middle = (code.length * number) / count;
    const end = [code.lastIndexOf('\n__d(', middle), code.indexOf('\n__d(', middle)]
      .map((index) => index + 1)
      .filter((index) => index > start)
      .sort((a, b) => Math.abs(a - middle) - Math.abs(b - middle))[0];
    if (end) {
      parts.push(code.slice(start, end));
      start = end;
    }
  }
  return [...parts, code.slice(start)];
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
