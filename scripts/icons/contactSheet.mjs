// Draws all icons on one page, to see whether they look like one family.
// usage: node scripts/run.mjs scripts/icons/contactSheet.mjs FILE.png [SET ...]
import { writeFileSync } from 'node:fs';
import { drawIcon } from './buildIcons.mjs';
import { iconDrawings } from './iconDrawings.mjs';
import { render } from './render.mjs';

const [file, ...chosen] = process.argv.slice(2);
const sets = chosen.length > 0 ? chosen : Object.keys(iconDrawings);
const icons = sets.flatMap((set) => Object.keys(iconDrawings[set]).map((name) => ({ set, name })));

const columns = 14;
const cell = 90;
const cells = icons.map(
  ({ set, name }, index) => `
    <g transform="translate(${(index % columns) * cell} ${Math.floor(index / columns) * cell})">
      <g transform="translate(18 8) scale(2.25)">${drawIcon(set, name)}</g>
      <text x="${cell / 2}" y="76" text-anchor="middle" font-size="9">${name}</text>
    </g>`,
);
const width = columns * cell;
const height = Math.ceil(icons.length / columns) * cell;
const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
  <rect width="${width}" height="${height}" fill="#fff"/>${cells.join('')}</svg>`;

writeFileSync(file, render(page, width));
