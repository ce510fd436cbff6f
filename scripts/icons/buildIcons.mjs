import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../lib/project.mjs';
import { iconDrawings } from './iconDrawings.mjs';
import { renderStencil } from './render.mjs';

/** Width of a set's pictures: four pixels for each point of the size they are mostly drawn at. */
const sets = {
  N80: { width: 80, stroke: 1.75 },
  N112: { width: 112, stroke: 1.5 },
  N480: { width: 480, stroke: 0.9 },
};

const toFileName = (set, name) =>
  `${set.slice(1)}-${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}.png`;

export const drawIcon = (set, name) =>
  `<g fill="none" stroke="#000" stroke-width="${sets[set].stroke}" stroke-linecap="round" stroke-linejoin="round">${iconDrawings[set][name](sets[set].stroke)}</g>`;

const toMapEntry = (set, name) =>
  `  ${name}: require('../../../../assets/icons/${set}/${toFileName(set, name)}'),`;

const writeMap = (set, names) => {
  const file = path.join(root, 'src/ui/components/icons', `IconMap${set}.ts`);
  writeFileSync(
    file,
    `// Written by scripts/icons/build.mjs.
import { createIconMap } from './createIconMap';

export const IconMap${set} = createIconMap({
${names.map((name) => toMapEntry(set, name)).join('\n')}
});

export type Icon${set}Name = keyof typeof IconMap${set};
`,
  );
};

export const buildIcons = () => {
  for (const [set, { width }] of Object.entries(sets)) {
    const folder = path.join(root, 'assets/icons', set);
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    const names = Object.keys(iconDrawings[set]);
    for (const name of names) {
      const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="1 1 22 22">${drawIcon(set, name)}</svg>`;
      writeFileSync(path.join(folder, toFileName(set, name)), renderStencil(picture, width));
    }
    const byFileName = names.toSorted((a, b) => (toFileName(set, a) < toFileName(set, b) ? -1 : 1));
    writeMap(set, byFileName);
  }
};
