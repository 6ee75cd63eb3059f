import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { at, svg } from '../../server/pictures/shapes';
import { letteringFont } from './fonts';
import { root } from './paths';
import { packed } from './png';

/** A picture of `w` × `h` points. */
export interface Drawing {
  w: number;
  h: number;
  body: string;
}

/** Drawings by their file's path without the ending. */
export type Drawings = Record<string, Drawing>;

export const drawing = (w: number, h: number, ...parts: string[]): Drawing => ({ w, h, body: parts.join('') });

/** A square picture drawn on a sheet of 100 × 100 with the origin in its middle. */
export const centred = (size: number, ...parts: string[]) =>
  drawing(size, size, at(size / 2, size / 2, size / 100, ...parts));

export const inFolder = (folder: string, drawings: Drawings): Drawings =>
  Object.fromEntries(Object.entries(drawings).map(([name, entry]) => [`${folder}/${name}`, entry]));

export const renderer = (source: string) =>
  new Resvg(source, { font: { loadSystemFonts: false, fontFiles: [letteringFont] } });

export const toPng = ({ w, h, body }: Drawing, density: number) =>
  packed(renderer(svg(w * density, h * density, at(0, 0, density, body))).render());

/** Capitals centred on the point. */
export const lettering = (text: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${x}" y="${y + size * 0.31}" font-family="Baloo Bhaijaan 2" font-size="${size}" text-anchor="middle" fill="${fill}">${text}</text>`;

function lucide(name: string) {
  const file = readFileSync(join(root, 'node_modules', 'lucide-static', 'icons', `${name}.svg`), 'utf8');
  return file.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>/g, '');
}

const stroked = (body: string, colour: string, width: number, fill: string) =>
  `<g fill="${fill}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${body}</g>`;

/** A Lucide glyph around the origin, to go on a badge. */
export const symbol = (name: string, size: number, colour: string, fill = 'none') =>
  at(-size / 2, -size / 2, size / 24, stroked(lucide(name), colour, 2.1, fill));

/** A Lucide glyph that fills its picture. The pen is measured in points, so that all icons of a size weigh the same. */
export function glyph(name: string, w: number, h: number, colour: string, fill = 'none'): Drawing {
  const body = lucide(name);
  const bounds = renderer(svg(24, 24, stroked(body, colour, 0.01, 'none'))).getBBox();
  if (!bounds) throw new Error(`The glyph "${name}" is empty.`);
  const pen = Math.min(2, 0.45 + Math.max(w, h) * 0.065);
  const margin = pen + Math.min(w, h) * 0.05;
  const scale = Math.min((w - margin) / bounds.width, (h - margin) / bounds.height);
  const centre = at(
    -bounds.x - bounds.width / 2,
    -bounds.y - bounds.height / 2,
    1,
    stroked(body, colour, pen / scale, fill),
  );
  return drawing(w, h, at(w / 2, h / 2, scale, centre));
}
