import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../lib/project.mjs';
import { render } from './render.mjs';
import { outline } from './shapes.mjs';

const codes =
  'ae at au be bt ca ch cn cz de dk ee es eu fi fr gb gr hk hr hu id ie il in is it jp kr kw lu mx nl no nr nz pl pt qa ro sa se sg th tr uk us za'.split(
    ' ',
  );

/** The largest badge is 56 points wide. */
const width = 168;

/** The badge cuts its circle itself: a flag cut before would show a pale rim. */
const readFlag = (code) =>
  readFileSync(path.join(root, 'node_modules/circle-flags/flags', `${code}.svg`), 'utf8').replace(
    '<circle cx="256" cy="256" r="256" fill="#fff"/>',
    '<path d="M0 0h512v512H0z" fill="#fff"/>',
  );

const fallback = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">
  <path d="M0 0h24v24H0z" fill="#e3e6e8"/>
  <g transform="translate(4.2 4.2) scale(.65)" fill="none" stroke="#6b7479" stroke-width="1.75"
    stroke-linecap="round" stroke-linejoin="round">${outline('world')()}</g></svg>`;

export const buildFlags = () => {
  const folder = path.join(root, 'assets/flags');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const code of codes) {
    writeFileSync(path.join(folder, `flag-${code}.png`), render(readFlag(code), width));
  }
  writeFileSync(path.join(folder, 'flag-fallback.png'), render(fallback, width));

  const entries = [...codes, 'fallback'].map(
    (code) => `  ${code}: require('../../../../assets/flags/flag-${code}.png'),`,
  );
  writeFileSync(
    path.join(root, 'src/ui/components/icons/flagPictures.ts'),
    `// Written by scripts/icons/build.mjs.
import { createIconMap } from './createIconMap';

/** Flags by the country's code in lower case. */
export const flagPictures = createIconMap({
${entries.join('\n')}
});
`,
  );
};
