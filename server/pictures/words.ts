import { createRequire } from 'node:module';
import { join } from 'node:path';

import { at, svg } from './shapes';

const font = { loadSystemFonts: false, fontFiles: [join(__dirname, '../../app/assets/fonts/poster.ttf')] };
const SIZE = 100;

/** A line centred on the origin and at most `room` wide. As outlines: phones can't join Arabic letters in an SVG. */
export function words(text: string, size: number, room: number, fill: string) {
  // Native code, which the many tests that fetch no picture need not load.
  const { Resvg }: typeof import('@resvg/resvg-js') = createRequire(__filename)('@resvg/resvg-js');
  const escaped = text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  const source = `<text y="${SIZE * 0.29}" font-family="Baloo Bhaijaan 2" font-size="${SIZE}" text-anchor="middle" fill="${fill}">${escaped}</text>`;
  const set = new Resvg(svg(SIZE, SIZE, source), { font });
  const outlines = set.toString().match(/<path [^>]*>/g) ?? [];
  return at(0, 0, Math.min(size / SIZE, room / (set.getBBox()?.width ?? 1)), ...outlines);
}
