// Opens and tries each scene of the demo while its bank leaves out one field after the other, and while a
// request that was answered before isn't any more. Lists what leads the customer away, and texts that make
// no sense. Not every line is a fault: a document without its content can only be reported. Takes half an
// hour; dist/gaps/ has the lines as they come.
// usage: npm run gaps -- [COUNTRY] [SCENES, as a regular expression]
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { root, runTool, tools } from './lib/project.mjs';
import { readCountry } from './lib/readCountry.mjs';

const [country, scenes = ''] = readCountry(process.argv.slice(2));
const file = path.join(root, 'dist/gaps', `${country}.txt`);
await mkdir(path.dirname(file), { recursive: true });
await writeFile(file, '');
const { ok, output } = await runTool(
  tools.jest,
  ['--runInBand', '--selectProjects=Web', '--testMatch=<rootDir>/src/app/testing/gaps/gaps.tsx'],
  { env: { GAPS_COUNTRY: country, GAPS_SCENES: scenes, GAPS_FILE: file } },
);
const lines = (await readFile(file, 'utf8')).trim();
console.log(ok ? lines : output);
process.exitCode = ok && !lines.includes('\n') ? 0 : 1;
