import { copyFile, mkdir } from 'node:fs/promises';
import path from 'node:path';
import { root } from './project.mjs';

const files = [
  'tesseract.js/dist/worker.min.js',
  'tesseract.js-core/tesseract-core-simd-lstm.wasm.js',
  '@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz',
];

/** Puts what reads text in pictures beside the page: customers' pictures go to nobody else. */
export const copyTextReader = async (pageFolder) => {
  const folder = path.join(pageFolder, 'text-reader');
  await mkdir(folder, { recursive: true });
  await Promise.all(
    files.map((file) =>
      copyFile(path.join(root, 'node_modules', file), path.join(folder, path.basename(file))),
    ),
  );
};
