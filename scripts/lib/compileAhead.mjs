import { readdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';

const hint = '//# allFunctionsCalledOnLoad\n';

/**
 * Has browsers compile all functions of the app's files while these load, on other processors. They
 * would otherwise compile each at its first call, while the customer waits.
 */
export const compileAhead = async (pageFolder) => {
  const folder = path.join(pageFolder, '_expo/static/js/web');
  const names = (await readdir(folder)).filter((name) => name.endsWith('.js'));
  await Promise.all(
    names.map(async (name) => {
      const file = path.join(folder, name);
      await writeFile(file, hint + (await readFile(file, 'utf8')));
    }),
  );
};
