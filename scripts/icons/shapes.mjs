// Shapes are drawn on a grid of 24 by 24 with round line ends. A shape is a function of the width
// of its lines, so that shapes of different scale in one icon have lines of the same width.
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../lib/project.mjs';

const readShape = (folder, name) =>
  readFileSync(path.join(root, 'node_modules/@tabler/icons/icons', folder, `${name}.svg`), 'utf8')
    .replace(/^[\s\S]*?<svg[^>]*>/, '')
    .replace('</svg>', '')
    .replace('<path stroke="none" d="M0 0h24v24H0z" fill="none" />', '')
    .trim();

/** A shape of the icon package, by its name there. */
export const outline = (name) => () => readShape('outline', name);

export const filled = (name) => () =>
  `<g fill="#000" stroke="none">${readShape('filled', name)}</g>`;

/** Lines of our own, as SVG path data. */
export const lines =
  (...paths) =>
  () =>
    paths.map((data) => `<path d="${data}"/>`).join('');

export const together =
  (...shapes) =>
  (stroke) =>
    shapes.map((shape) => shape(stroke)).join('');

export const placed = (shape, { x = 0, y = 0, scale = 1 }) => {
  return (stroke) =>
    `<g transform="translate(${x} ${y}) scale(${scale})" stroke-width="${stroke / scale}">${shape(stroke / scale)}</g>`;
};

/** Lines wider than those of the other icons, for the chosen state of a navigation icon. */
export const bold = (shape) => (stroke) =>
  `<g stroke-width="${stroke * 1.6}">${shape(stroke * 1.6)}</g>`;

let maskCount = 0;

/** Lays a small shape over a large one and leaves a gap around it, `gap` being the area cut out. */
export const withCorner = (shape, corner, gap) => (stroke) => {
  maskCount += 1;
  const id = `gap${maskCount}`;
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-2" y="-2" width="28" height="28">
    <rect x="-2" y="-2" width="28" height="28" fill="#fff" stroke="none"/>
    <path d="${gap}" fill="#000" stroke="#000" stroke-width="${stroke}"/>
  </mask><g mask="url(#${id})">${shape(stroke)}</g>${corner(stroke)}`;
};
