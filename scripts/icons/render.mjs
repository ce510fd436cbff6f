import path from 'node:path';
import { crc32, deflateSync } from 'node:zlib';
import { Resvg } from '@resvg/resvg-js';
import { root } from '../lib/project.mjs';

const fonts = ['400Regular/Lato_400Regular', '700Bold/Lato_700Bold', '900Black/Lato_900Black'];

const options = {
  font: {
    fontFiles: fonts.map((font) =>
      path.join(root, 'node_modules/@expo-google-fonts/lato', `${font}.ttf`),
    ),
    defaultFontFamily: 'Lato',
    loadSystemFonts: false,
  },
};

const draw = (svg, width) =>
  new Resvg(svg, { ...options, fitTo: { mode: 'width', value: width } }).render();

/** Draws an SVG picture as PNG, `width` pixels wide. */
export const render = (svg, width) => draw(svg, width).asPng();

const toChunk = (type, data) => {
  const body = Buffer.concat([Buffer.from(type), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
};

/**
 * Draws a black picture on a transparent ground as PNG with 16 steps of opacity. It takes a third
 * of the room of a coloured one.
 */
export const renderStencil = (svg, pictureWidth) => {
  const { width, height, pixels } = draw(svg, pictureWidth);
  const rowLength = 1 + Math.ceil(width / 2);
  const rows = Buffer.alloc(rowLength * height);
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      const step = Math.round(pixels[(y * width + x) * 4 + 3] / 17);
      rows[y * rowLength + 1 + (x >> 1)] |= x % 2 === 0 ? step << 4 : step;
    }
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 4, 3, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  const opacities = Buffer.from(Array.from({ length: 16 }, (_, step) => step * 17));
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    toChunk('IHDR', header),
    toChunk('PLTE', Buffer.alloc(48)),
    toChunk('tRNS', opacities),
    toChunk('IDAT', deflateSync(rows, { level: 9 })),
    toChunk('IEND', Buffer.alloc(0)),
  ]);
};
