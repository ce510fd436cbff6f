import { existsSync, readFileSync } from 'node:fs';
import { mkdir, mkdtemp, rename, rm, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { root, runTool } from './project.mjs';

const cache = path.join(root, 'node_modules/.cache/browser');

/** The package unpacks itself into the folder for temporary files, with the libraries it needs. */
const unpack = async (folder) => {
  await mkdir(cache, { recursive: true });
  const unfinished = await mkdtemp(path.join(cache, 'unfinished-'));
  const { ok, output } = await runTool('scripts/lib/unpackBrowser.mjs', [], {
    env: { TMPDIR: unfinished, AWS_LAMBDA_JS_RUNTIME: 'nodejs24.x' },
  });
  if (!ok) {
    throw new Error(`The browser for tests could not be unpacked.\n${output}`);
  }
  await writeFile(
    path.join(unfinished, 'fonts/fonts.conf'),
    `<fontconfig><dir>${folder}/fonts</dir><cachedir>${folder}/fonts-cache</cachedir></fontconfig>`,
  );
  await rename(unfinished, folder).catch(async (error) => {
    await rm(unfinished, { recursive: true, force: true });
    // Another test may have been faster.
    if (!existsSync(folder)) {
      throw error;
    }
  });
};

/** Where the packages bring no browser (all but Linux on x64), the installed Chrome serves. */
const findBrowser = async () => {
  if (process.platform !== 'linux' || process.arch !== 'x64') {
    return { channel: 'chrome' };
  }
  const description = path.join(root, 'node_modules/@sparticuz/chromium/package.json');
  const folder = path.join(cache, JSON.parse(readFileSync(description, 'utf8')).version);
  if (!existsSync(folder)) {
    await unpack(folder);
  }
  return {
    executablePath: path.join(folder, 'chromium'),
    env: {
      ...process.env,
      FONTCONFIG_PATH: path.join(folder, 'fonts'),
      LD_LIBRARY_PATH: path.join(folder, 'al2023/lib'),
    },
  };
};

export const launchBrowser = async () => chromium.launch(await findBrowser());
