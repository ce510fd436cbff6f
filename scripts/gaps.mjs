// Logs in to the demo, and opens and tries each of its scenes, while its bank leaves out one field after
// the other, and while a request isn't answered, at first or any more. Tells what leads the customer away,
// texts that make no sense, and where nobody says that something couldn't be read, unless
// gaps/explained.mjs knows why. The features are the folders of src/ui/scenes/, and the login. dist/gaps/
// has the lines as they come.
// usage: npm run gaps -- [COUNTRY] [FEATURE,FEATURE ...]
import { mkdir, readFile, rm } from 'node:fs/promises';
import { availableParallelism, loadavg } from 'node:os';
import path from 'node:path';
import { explained } from './gaps/explained.mjs';
import { root, runTool, tools } from './lib/project.mjs';
import { readCountry } from './lib/readCountry.mjs';

const [country, feature = ''] = readCountry(process.argv.slice(2));
const folder = path.join(root, 'dist/gaps', country);
await rm(folder, { recursive: true, force: true });
await mkdir(folder, { recursive: true });

const run = async (share, shares) => {
  const file = path.join(folder, `${share}.txt`);
  const { ok, output } = await runTool(
    tools.jest,
    ['--runInBand', '--selectProjects=Web', '--testMatch=<rootDir>/src/app/testing/gaps/gaps.tsx'],
    {
      env: {
        GAPS_COUNTRY: country,
        GAPS_FEATURE: feature,
        GAPS_SHARE: `${share}/${shares}`,
        GAPS_FILE: file,
      },
    },
  );
  const lines = await readFile(file, 'utf8').catch(() => '');
  return { ok, output, lines: lines.split('\n').filter(Boolean) };
};

const shares = Math.max(1, Math.floor(availableParallelism() - loadavg()[0]));
const runs = await Promise.all(Array.from({ length: shares }, (_, share) => run(share, shares)));

const lines = runs.flatMap((share) => share.lines);
const tried = lines.filter((line) => line.startsWith('tried'));
// Several shares may come upon the same.
const found = new Map(
  lines.filter((line) => !tried.includes(line)).map((line) => [line.split('  ').at(-1), line]),
);
const news = [...found.values()].filter((line) => !explained.some(({ is }) => is.test(line)));
const failed = runs.filter(({ ok }) => !ok);
console.log([...failed.map(({ output }) => output), ...news].join('\n'));
console.log(`${tried.length} scenes: ${news.length} new, ${found.size - news.length} explained`);
process.exitCode = failed.length + news.length > 0 ? 1 : 0;
