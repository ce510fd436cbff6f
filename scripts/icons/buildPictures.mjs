import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../lib/project.mjs';
import { demoPictures, merchantLogos } from './pictures/demo.mjs';
import { marks } from './pictures/marks.mjs';
import { shadows } from './pictures/shadows.mjs';
import { stencils } from './pictures/stencils.mjs';
import { render, renderStencil } from './render.mjs';

const write = (folder, pictures, draw) => {
  for (const [name, { svg, width }] of Object.entries(pictures)) {
    const file = path.join(root, folder, `${name}.png`);
    mkdirSync(path.dirname(file), { recursive: true });
    writeFileSync(file, draw(svg, width));
  }
};

export const buildPictures = () => {
  rmSync(path.join(root, 'assets/pictures'), { recursive: true, force: true });
  write('assets/pictures', shadows, render);
  write('assets/pictures', stencils, renderStencil);
  write('assets/pictures', marks, render);
  write('public/demo', demoPictures, render);
  writeFileSync(path.join(root, 'public/demo/merchantlogo.svg'), merchantLogos);
};
